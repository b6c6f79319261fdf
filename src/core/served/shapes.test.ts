import { getLogger } from '#/core/logger/logger';
import { readServed } from './read-served';
import { flag, layer, list, number, record, type Shape, table, text, whole } from './shapes';

const warnOnce = jest.spyOn(getLogger(), 'warnOnce').mockImplementation(() => {});
beforeEach(() => warnOnce.mockClear());

const link = record({ key: text, label: text, isHidden: flag, order: number }, ['key']);
const lock = record({ lock: record({ title: text }), version: text });

test.each<[string, Shape<unknown>, unknown, unknown, string | undefined]>([
  ['a wrong member', link, { key: 'a', label: {} }, { key: 'a' }, 'label'],
  ['an entry without what it needs', list(link), [{ key: 'a' }, { label: 'b' }], [{ key: 'a' }], '1'],
  [
    'values in another guise',
    link,
    { key: 5, isHidden: 'false', order: '3' },
    { key: '5', isHidden: false, order: 3 },
    undefined,
  ],
  ['a null, which is no mistake', link, { key: 'a', label: null }, { key: 'a' }, undefined],
  [
    'a null as an empty list only where there has to be one',
    record({ countries: list(text), entries: list(text) }, ['entries']),
    { countries: null, entries: null },
    { entries: [] },
    undefined,
  ],
  ['one name of many', table(list(text)), { warn: ['a'], error: 5 }, { warn: ['a'] }, 'error'],
  [
    'a rule in part',
    record({ rules: whole(list(link)) }),
    { rules: [{ key: 'a' }, 5] },
    {},
    'rules.1, rules',
  ],
  [
    'a null of an upper file',
    layer(lock),
    { lock: null, version: '5' },
    { lock: null, version: '5' },
    undefined,
  ],
])('reads %s', (_, shape, value, read, leftOut) => {
  expect(readServed(shape, value, 'a file')).toEqual(read);
  expect(warnOnce.mock.calls).toEqual(leftOut ? [[`Left out of a file: ${leftOut}`]] : []);
});

test.each<Shape<unknown>>([list(link), layer(lock)])('a web page in place of a file is refused', (shape) => {
  expect(() => readServed(shape, '<html>', 'a file')).toThrow('a file cannot be used');
});
