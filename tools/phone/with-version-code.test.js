const { toVersionCode } = require('./with-version-code');

test('every later version has a higher code, which Android can hold', () => {
  const codes = ['5.1.4', '5.1.10', '5.2.0-rc.1', '5.10.0', '6.0.0', '2099.999.999'].map(toVersionCode);
  expect(codes).toEqual([...new Set(codes)].sort((one, other) => one - other));
  expect(codes.at(-1)).toBeLessThan(2_100_000_000);
});

test.each(['5.1', '5.1.1000', '5.1.4.2'])('%s has no code of its own', (version) => {
  expect(() => toVersionCode(version)).toThrow(version);
});
