/** From where the phone seems to call. */
export interface Visitor {
  country: string;
  region?: string;
  ip: string;
  threat: { is_vpn: boolean; is_proxy: boolean; is_threat: boolean };
  /** What the location check finds; nothing wrong without it. */
  location?: { gatewayStatus: string; zTReason?: string };
}

export interface WhoAsks {
  country?: string;
  countryRegion?: string;
  jurisdiction?: string;
}

const markets: Record<string, { market: string; license: string }> = {
  CA: { market: 'ca', license: 'kahnawake' },
  EE: { market: 'ee', license: 'estonia' },
  FI: { market: 'fi', license: 'finland' },
  IN: { market: 'in', license: 'curacao' },
  NO: { market: 'no', license: 'curacao' },
  NZ: { market: 'nz', license: 'curacao' },
};

export const homeVisitor: Visitor = {
  country: 'IE',
  ip: '203.0.113.7',
  threat: { is_vpn: false, is_proxy: false, is_threat: false },
};

/** Market and licence: those of the player's own country once known, else of the country the call comes from. */
export function localise(player: WhoAsks, visitor: Visitor): { market: string; license: string } {
  const country = (player.country ?? visitor.country).toUpperCase();
  const region = player.country ? player.countryRegion : visitor.region;
  const found = markets[country] ?? { market: 'en', license: 'curacao' };
  const license = country === 'CA' && region?.toUpperCase() === 'ON' ? 'ontario' : found.license;
  return { market: found.market, license: player.jurisdiction || license };
}
