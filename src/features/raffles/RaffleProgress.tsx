import { StyleSheet, View } from 'react-native';
import type { Raffle, RaffleBooster } from '#/api/platform-layer/gamification-records';
import { useRaffleState } from '#/api/platform-layer/use-gamification';
import { useRefetchOnFocus } from '#/core/hooks/use-refetch-on-focus';
import { useShortWait } from '#/core/hooks/use-short-wait';
import { translate } from '#/core/translation/i18n';
import { withFontScaleFactor } from '#/core/utils/font-scale';
import { Skeleton } from '#/ui/skeletons/Skeleton';
import { AppColors, alpha } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { getTicketProgress, getWagering } from './boosters';
import { RaffleProgressBar } from './RaffleProgressBar';

const UNKNOWN = '–';

interface Props {
  raffle: Raffle;
  activeBoosters: RaffleBooster[];
}

/** The player's tickets, and how far the next one is. */
export function RaffleProgress({ raffle, activeBoosters }: Props) {
  const { currentData: state, isFetching, isUninitialized, refetch } = useRaffleState(raffle.id);
  useRefetchOnFocus(refetch, { throttleMs: 5000, skip: isUninitialized || isFetching });
  const isAwaited = useShortWait(isFetching) || (isFetching && !state);

  const progress = getTicketProgress(state?.current, getWagering(raffle.payout, activeBoosters));
  return (
    <View style={styles.row}>
      <View style={styles.next}>
        <Text numberOfLines={1} adjustsFontSizeToFit style={styles.label}>
          {translate('raffles.nextTicket')}
        </Text>
        <View style={styles.bar}>
          {isAwaited ? (
            <Skeleton width={scale(100)} height={scale(15)} />
          ) : (
            <RaffleProgressBar wageringProgress={progress} counters={state?.counters} />
          )}
        </View>
      </View>
      <View style={styles.tickets}>
        <Text style={styles.label}>{translate('raffles.tickets')}</Text>
        <View style={[styles.counter, { height: withFontScaleFactor(scale(35)) }]}>
          {isAwaited ? (
            <Skeleton width={scale(30)} height={scale(17)} />
          ) : (
            <Text testID="RaffleProgress-tickets" style={styles.count}>
              {state ? (state.totalLifeTimeTickets ?? 0) : UNKNOWN}
            </Text>
          )}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: scale(8) },
  next: { flexShrink: 1, gap: scale(4) },
  label: { flexShrink: 1, fontSize: scale(12), lineHeight: scale(15), fontWeight: '700' },
  bar: { height: scale(17), justifyContent: 'center' },
  tickets: { flexDirection: 'row', alignItems: 'center', gap: scale(8) },
  counter: {
    minWidth: scale(44),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: scale(8),
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: alpha(AppColors.white, 0.5),
  },
  count: { fontSize: scale(17), fontWeight: '800' },
});
