import { decideVpnStatus, type LookupAnswer, type VpnStatus } from './vpn-decision';

const clean = { threat: { is_vpn: false, is_proxy: false } };
const hidden = { threat: { is_vpn: false, is_proxy: true } };

test.each<[string, VpnStatus, LookupAnswer, VpnStatus]>([
  ['a clean connection opens', 'pending', { data: clean, isError: false }, 'success'],
  ['a proxy closes', 'pending', { data: hidden, isError: false }, 'vpnDetected'],
  ['a proxy closes during the game', 'success', { data: hidden, isError: false }, 'vpnDetected'],
  ['and opens again without it', 'vpnDetected', { data: clean, isError: false }, 'success'],
  [
    'an answer without findings decides nothing',
    'pending',
    { data: { country: 'FI' }, isError: false },
    'pending',
  ],
  ['nor does a web page', 'vpnDetected', { data: '<html>' as never, isError: false }, 'vpnDetected'],
  ['a lookup that never worked lets the player in', 'pending', { isError: true }, 'success'],
  ['a failure forgets no finding', 'vpnDetected', { data: hidden, isError: true }, 'vpnDetected'],
  [
    'a failure after an empty answer opens nothing',
    'vpnDetected',
    { data: {}, isError: true },
    'vpnDetected',
  ],
])('%s', (_, status, answer, expected) => {
  expect(decideVpnStatus(status, answer)).toBe(expected);
});
