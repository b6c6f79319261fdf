import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { css, FadeInUp, FadeOutUp, LayoutAnimationConfig } from 'react-native-reanimated';
import { LimitTypes } from '#/constants/limits';
import { translate } from '#/core/translation/i18n';
import { AnimatedVerticalLine, useAlarm } from '#/ui/buttons/AnimatedVerticalLine';
import { NoticeButton } from '#/ui/buttons/NoticeButton';
import { LinearGradient } from '#/ui/layout/LinearGradient';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { type ActiveLimit, canBeRemoved } from '../model/active-limits';
import { useLimitAmountText } from '../model/limit-texts';
import { useLimitRemoveHandler } from '../model/removal';
import { LimitTitle } from './LimitTitle';
import { PendingLimitDetails } from './PendingLimitDetails';
import { getProgress } from './wagering-progress';

const PROGRESS_BAR_COLORS = ['#C7FF29', '#FF2199'] as const;

interface Props {
  limit: ActiveLimit;
  /** The limits are being asked for: one that was just removed is not known to be gone yet. */
  isFetching: boolean;
}

/** A limit with what is left of it, what is about to become of it, and the way to get rid of it. */
export function LimitItem({ limit, isFetching }: Props) {
  const { rawType: type, rawPeriod: period, amount, amountLeft, pendingAmount, pendingStartsAt } = limit;
  const textOf = useLimitAmountText(type);
  const { removeLimit, isLoading, isSuccess, isError } = useLimitRemoveHandler(type, period, false);
  const alarm = useAlarmOnFailure(isLoading, isError);
  const faintness = limit.isOverridden && styles.overridden;
  return (
    <Animated.View
      testID={`LimitNotice-${type}-${period}`}
      exiting={FadeOutUp}
      style={[rowStyles.row, isLoading && rowStyles.faded]}
    >
      <AnimatedVerticalLine status={alarm} style={[styles.line, faintness]} />
      <View style={[styles.details, faintness]}>
        <LimitTitle type={type} period={period} amount={textOf(amount)} />
        <Text style={styles.left}>
          {`${translate(type === LimitTypes.GAMEPLAY ? 'rgLabel.gameplayAmountLeft' : 'limits.amountLeft')} ${textOf(amountLeft ?? amount)}`}
        </Text>
        <View style={styles.track}>
          <View style={[styles.progress, { width: `${getProgress(limit)}%` }]}>
            <LinearGradient colors={PROGRESS_BAR_COLORS} style={styles.gradient} />
          </View>
        </View>
        <LayoutAnimationConfig skipEntering skipExiting>
          {pendingStartsAt && (
            <Animated.View entering={FadeInUp}>
              <PendingLimitDetails
                type={type}
                period={period}
                pendingAmount={pendingAmount ?? 0}
                pendingStartsAt={pendingStartsAt}
              />
            </Animated.View>
          )}
        </LayoutAnimationConfig>
      </View>
      {canBeRemoved(limit) && (
        <NoticeButton
          title={translate('labels.remove')}
          loading={isLoading || (isSuccess && isFetching)}
          onPress={() => {
            removeLimit();
          }}
        />
      )}
    </Animated.View>
  );
}

/** Also when the removal was one of many. */
function useAlarmOnFailure(isLoading: boolean, isError: boolean) {
  const { status, raise } = useAlarm();
  const wasLoading = useRef(false);
  const raiseAlarm = useEffectEvent(raise);
  useEffect(() => {
    if (wasLoading.current && isError) raiseAlarm();
    wasLoading.current = isLoading;
  }, [isLoading, isError]);
  return status;
}

const styles = StyleSheet.create({
  line: { alignSelf: 'stretch' },
  overridden: { opacity: 0.6 },
  details: { flex: 1, gap: scale(4) },
  left: { fontSize: scale(12), color: AppColors.white },
  track: { borderRadius: scale(4), backgroundColor: AppColors.divider },
  progress: {
    minWidth: scale(8),
    height: scale(8),
    overflow: 'hidden',
    borderRadius: scale(4),
    // Goes on where the gradient ends.
    backgroundColor: PROGRESS_BAR_COLORS[1],
  },
  gradient: { width: scale(180), height: '100%' },
});

const rowStyles = css.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(8),
    transitionProperty: 'opacity',
    transitionDuration: 200,
  },
  faded: { opacity: 0.5 },
});
