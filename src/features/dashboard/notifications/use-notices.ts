import { useEffect } from 'react';
import { useDashboardNotificationsAvailability } from '#/api/platform-layer/use-dashboard-notifications-availability';
import { useDashboard } from '#/api/platform-layer/use-promotions';
import { useGetPendingWithdrawals } from '#/api/platform-layer/use-withdrawals';
import { useSubscriptionPreferences } from '#/api/player/use-profile';
import { useKycVerification } from '#/api/player/use-verification';
import { DashboardResourceTypes, DashboardNotificationComponents as Kinds } from '#/constants/content';
import type { ValueOf } from '#/constants/table';
import { getLogger } from '#/core/logger/logger';
import { useActiveLimits } from '#/features/limits/entry';

export type NoticeKind = ValueOf<typeof Kinds>;

const KNOWN: readonly string[] = Object.values(Kinds);

/** What there is to tell the player now, of all that the operator has listed and in that order. */
export function useNotices(): NoticeKind[] {
  const isAvailable = useDashboardNotificationsAvailability();
  const { data: dashboard } = useDashboard();
  const area = dashboard?.resources.find(({ type }) => type === DashboardResourceTypes.NotificationsArea);
  const items = (isAvailable && area?.children?.items) || undefined;
  const listed = [...new Set(items?.map(({ component }) => component))] as NoticeKind[];
  useEffect(() => {
    for (const kind of listed) {
      if (KNOWN.includes(kind)) continue;
      getLogger().warnOnce(`No predefined checks for notification component: ${kind}`);
    }
  }, [listed]);

  // Nobody asks the back ends for what the operator does not want to tell.
  const skips = (kind: NoticeKind) => !listed.includes(kind);
  const isPending: Record<NoticeKind, boolean> = {
    [Kinds.CommunicationPreferences]: useCommunicationNotificationStatus(
      skips(Kinds.CommunicationPreferences),
    ),
    [Kinds.KYC]: useKycNotificationStatus(skips(Kinds.KYC)),
    [Kinds.Limits]: useLimitsNotificationStatus(skips(Kinds.Limits)),
    [Kinds.PendingWithdrawals]: usePendingWithdrawalsNotificationStatus(skips(Kinds.PendingWithdrawals)),
  };
  return listed.filter((kind) => isPending[kind]);
}

const usePendingWithdrawalsNotificationStatus = (skip: boolean) =>
  Boolean(useGetPendingWithdrawals(skip).data?.length);

/** Documents that are being looked at leave the player nothing to do. */
function useKycNotificationStatus(skip: boolean) {
  const { isKycRequested, isKycInProgress } = useKycVerification({ skip, omitPendingStatus: true });
  return isKycRequested || isKycInProgress;
}

const useLimitsNotificationStatus = (skip: boolean) => useActiveLimits({ skip }).activeLimits.length > 0;

/** Only for who has turned both channels off; what is not known counts as on. */
function useCommunicationNotificationStatus(skip: boolean) {
  const { currentData: preferences } = useSubscriptionPreferences({ skip });
  return preferences?.emailSubscribed === false && preferences.mobileSubscribed === false;
}
