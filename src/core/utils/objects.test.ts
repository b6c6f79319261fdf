import { deepMerge } from './objects';

test('records merge key by key, lists element by element, and the sources stay as they are', () => {
  const global = { log: { error: ['a', 'b'], warn: ['c'] }, flag: true, gone: { a: 1 } };
  const local = { log: { error: ['z'], info: [] }, flag: undefined, gone: null };

  const merged = deepMerge({}, global, local);

  expect(merged).toEqual({ log: { error: ['z', 'b'], warn: ['c'], info: [] }, flag: true, gone: null });
  expect(global.log.error).toEqual(['a', 'b']);
  expect(deepMerge({ list: ['a'] }, { list: [] })).toEqual({ list: ['a'] });
});

test('a merged file cannot reach the prototype', () => {
  deepMerge({}, JSON.parse('{"__proto__":{"isAdmin":true},"constructor":{"prototype":{"isAdmin":true}}}'));
  expect({}).not.toHaveProperty('isAdmin');
});
