import { prettyPrint } from './pretty-print';

test('shows what JSON leaves out, and ends at a circle', () => {
  const value: Record<string, unknown> = { amount: 1n, missing: undefined, list: [new Error('m')], same: {} };
  value.self = value;
  value.again = value.same;
  expect(JSON.parse(prettyPrint(value))).toEqual({
    amount: '1',
    missing: 'undefined',
    list: ['Error: m'],
    same: {},
    self: '[Circular]',
    again: {},
  });
  expect(prettyPrint(undefined)).toBe('"undefined"');
});
