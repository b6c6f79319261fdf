import { generateInitScriptInjection, parseGeoVaultBase64, prepareDebugMessage } from './location-check';

const token = (vault: unknown) =>
  `head.${Buffer.from(JSON.stringify(vault)).toString('base64url')}.signature`;

test.each<[Parameters<typeof prepareDebugMessage>, string]>([
  [[undefined], '100'],
  [[3, { gatewayStatus: 'OK', geoReason: 'POS' }], '3-110-303'],
  [[2, { gatewayStatus: 'BLOCKED' }], '2-105'],
  [[0, { gatewayStatus: 'toString', geoReason: 'SUN' }], '0-100-300'],
  [['high', { gatewayStatus: 'BLACKLISTED' }, { state: { zTReason: 'PERMDEN' } }], '106-203'],
  [[undefined, {}, { state: { zTReason: 'MOON' } }], '100-200'],
])('support reads %j as %s', (findings, code) => {
  expect(prepareDebugMessage(...findings)).toBe(code);
});

test('a vault that cannot be read is none', () => {
  const vault = { state: { zTReason: 'PERMDEN' }, note: '>>>???' };
  expect(parseGeoVaultBase64(token(vault))).toEqual(vault);
  for (const damaged of [undefined, 'one-part', 'a.%%%.c', `a.${btoa('{no json')}.c`, token(7)]) {
    expect(parseGeoVaultBase64(damaged)).toBeUndefined();
  }
});

test('nothing in the identity can end the script that carries it', () => {
  const identity = {
    userId: '$&</script>"',
    tenant: 'zevlora',
    iso2: 'en',
    market: 'CA',
    license: 'ontario',
  };
  const script = generateInitScriptInjection(identity);
  expect(script).not.toContain('</script>');
  const page: { geoLocIdentity?: unknown } = {};
  new Function('window', script)(page);
  expect(page.geoLocIdentity).toEqual(identity);
});
