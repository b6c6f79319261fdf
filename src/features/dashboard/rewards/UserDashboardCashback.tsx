import { signal } from '@preact/signals-core';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DashboardSectionProps } from '#/api/platform-layer/dashboard';
import { useGetCashback } from '#/api/platform-layer/use-rewards';
import { CASHBACK_STATUS } from '#/constants/bonuses';
import { useRefetchOnFocus } from '#/core/hooks/use-refetch-on-focus';
import { useSignalValue } from '#/core/signals';
import { withEnteringAnimation, withTransition } from '#/ui/animations/with-animation';
import { FetchingOverlay } from '#/ui/sections/FetchingOverlay';
import { SkeletonPlaceholder } from '#/ui/skeletons/Skeleton';
import { AppColors, alpha } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { ActiveCashback } from './ActiveCashback';

/** Whoever has never had a running cashback sees no outline of one. */
const hasCashbackSignal = signal(false);

/** The one cashback that the operator puts here, while it runs for the player. */
export function UserDashboardCashback({ meta }: DashboardSectionProps) {
  const { currentData: offers = [], isLoading, isFetching, isUninitialized, refetch } = useGetCashback();
  useRefetchOnFocus(refetch, { throttleMs: 5000, skip: isUninitialized || isFetching });
  const active = offers.find(
    ({ id, status, optInRequired, optinAt }) =>
      id === meta?.item?.id && status === CASHBACK_STATUS.ACTIVE && (!optInRequired || Boolean(optinAt)),
  );
  const isActive = Boolean(active);
  useEffect(() => {
    if (isActive) hasCashbackSignal.value = true;
  }, [isActive]);
  const hasEverRun = useSignalValue(hasCashbackSignal);

  if (!active && !(hasEverRun && isLoading)) return null;
  return withEnteringAnimation(
    <FetchingOverlay isFetching={isFetching && !isLoading}>
      <View testID="Dashboard-cashback" style={styles.strip}>
        {withTransition(
          <ActiveCashbackSkeleton />,
          active && <ActiveCashback activeCashback={active} />,
          !active,
        )}
      </View>
    </FetchingOverlay>,
    { style: styles.inPlace },
  );
}

const bar = (width: number) => ({ width: scale(width), height: scale(10) });

const ActiveCashbackSkeleton = () => (
  <SkeletonPlaceholder
    backgroundColor={alpha(AppColors.white, 0.5)}
    layout={[
      {
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'space-between',
        marginTop: scale(10),
        paddingHorizontal: DEFAULT_HORIZONTAL_PADDING,
        children: [
          { width: scale(70), height: scale(70), borderRadius: scale(35) },
          { gap: scale(10), children: [bar(150), bar(110), bar(110)] },
          { width: scale(45), height: scale(30), borderRadius: DEFAULT_BORDER_RADIUS },
        ],
      },
    ]}
  />
);

const styles = StyleSheet.create({
  inPlace: { flex: 0 },
  strip: { height: scale(94) },
});
