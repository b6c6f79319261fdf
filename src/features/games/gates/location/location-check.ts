import { bytesFromBase64 } from '#/core/crypto/base64';
import { isPlainRecord } from '#/core/utils/objects';
import { toScript } from '#/platform/web-view/page-scripts';

/** What the location page of the operator's website is told and tells. */

/** Nothing but "passed" opens the game. */
export type GeoLocsStatus = 'pending' | 'passed' | 'blocked';

export interface GeoLocIdentity {
  userId: string;
  tenant: string;
  iso2: string;
  market: string;
  license: string;
}

export interface GeoCheckResult {
  gatewayStatus?: unknown;
  geoReason?: unknown;
}

export interface GeoVault {
  state?: { zTReason?: unknown };
}

export const generateInitScriptInjection = (identity: GeoLocIdentity) =>
  `window.geoLocIdentity = ${toScript(identity)};true;`;

export function getGeoLocsStatus({ gatewayStatus }: GeoCheckResult): GeoLocsStatus {
  if (gatewayStatus === 'OK') return 'passed';
  return gatewayStatus === 'BLOCKED' || gatewayStatus === 'BLACKLISTED' ? 'blocked' : 'pending';
}

/** The vault is the middle part of a signed token. */
export function parseGeoVaultBase64(token: unknown): GeoVault | undefined {
  try {
    const [, segment = ''] = String(token).split('.');
    const bytes = bytesFromBase64(segment.replaceAll('-', '+').replaceAll('_', '/'));
    const vault: unknown = JSON.parse(String.fromCharCode(...bytes));
    return isPlainRecord(vault) ? vault : undefined;
  } catch {
    return undefined;
  }
}

/** What support reads from the small print; the number before the list stands for everything else. */
const GATEWAY_STATUS_DEBUG_MESSAGE_MAP = codes(100, [
  'ERROR',
  'NONE',
  'CONFLICT',
  'OUTAGE',
  'BLOCKED',
  'BLACKLISTED',
  'LIMITED',
  'IO_TIMEOUT',
  'IO_ERROR',
  'OK',
]);
const ZT_REASON_DEBUG_MESSAGE_MAP = codes(200, ['DEVTOLDB', 'IFRLOC', 'PERMDEN', 'FFXCFG', 'BGDELTA']);
const GEO_REASON_DEBUG_MESSAGE_MAP = codes(300, ['API', 'DENIED', 'POS', 'TIME', 'EXPRD']);

function codes(base: number, names: string[]) {
  return (name: unknown) => base + 1 + names.indexOf(String(name));
}

export function prepareDebugMessage(trust: unknown, result?: GeoCheckResult, vault?: GeoVault): string {
  const zTReason = vault?.state?.zTReason;
  const parts = [
    typeof trust === 'number' && trust,
    GATEWAY_STATUS_DEBUG_MESSAGE_MAP(result?.gatewayStatus),
    Boolean(zTReason) && ZT_REASON_DEBUG_MESSAGE_MAP(zTReason),
    Boolean(result?.geoReason) && GEO_REASON_DEBUG_MESSAGE_MAP(result?.geoReason),
  ];
  return parts.filter((part) => part !== false).join('-');
}
