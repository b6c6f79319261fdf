import type { GeoRecord } from '#/api/client/endpoints';
import { isPlainRecord } from '#/core/utils/objects';

export type VpnStatus = 'pending' | 'vpnDetected' | 'success';

export interface LookupAnswer {
  /** Of a failed lookup, what the last good one found. */
  data?: GeoRecord;
  isError: boolean;
}

const IPDATA_THREAT_FIELDS_TO_CHECK = ['is_vpn', 'is_proxy', 'is_threat'] as const;

export const getThreat = ({ data }: LookupAnswer) => (isPlainRecord(data?.threat) ? data.threat : undefined);

/** A lookup that never works keeps nobody from playing; one that tells nothing changes nothing. */
export function decideVpnStatus(status: VpnStatus, answer: LookupAnswer): VpnStatus {
  const threat = getThreat(answer);
  if (threat) {
    return IPDATA_THREAT_FIELDS_TO_CHECK.some((field) => threat[field] === true) ? 'vpnDetected' : 'success';
  }
  return answer.isError && status === 'pending' ? 'success' : status;
}
