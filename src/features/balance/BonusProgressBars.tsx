import { differenceInDays } from 'date-fns';
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { useActiveBonuses } from '#/api/player/use-cashier';
import type { WageringProgress } from '#/api/player/wagering';
import { BONUS_FORMAT_CONFIG } from '#/constants/bonuses';
import { useUserCurrencySymbol } from '#/core/hooks/use-currency';
import { formatCurrency } from '#/core/translation/currency';
import { getTranslationsByKey, translate } from '#/core/translation/i18n';
import { BrandIcon } from '#/icons/BrandIcon';
import { ControlledTooltip } from '#/ui/inputs/ControlledTooltip';
import { AppColors, alpha } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { getBonusesProgress, type ReleaseProgress } from './bonus-progress';

/** How far the wagering of the player's bonuses has come. */
export function BonusProgressBars() {
  const { cashoutRestricted, releaseRestricted } = getBonusesProgress(useActiveBonuses().currentData ?? []);
  return (
    <>
      {cashoutRestricted && <CashoutBonusesProgressBar progress={cashoutRestricted} />}
      {releaseRestricted && <ReleaseRestrictedBonusesProgressBar progress={releaseRestricted} />}
    </>
  );
}

function useAmountText() {
  const symbol = useUserCurrencySymbol();
  return (amount: number) => formatCurrency(amount, symbol, BONUS_FORMAT_CONFIG);
}

function CashoutBonusesProgressBar({ progress }: { progress: WageringProgress }) {
  const toText = useAmountText();
  const percentage = progress.totalWagerProgressPercentage || 0;
  const explanation = translate('bonus.wageredInfoMessage', {
    totalWagerProgressAmountFormatted: toText(progress.totalWagerProgressAmount),
    totalWagerAmountFormatted: toText(progress.totalWagerAmount),
  });
  return (
    <Bar percentage={percentage} label={translate('labels.bonusProgress')}>
      <ControlledTooltip
        accessibilityLabel={translate('labels.bonusProgress')}
        width={scale(170)}
        height={scale(52)}
        hitSlop={scale(12)}
        style={styles.info}
        popover={
          <Text numberOfLines={1} adjustsFontSizeToFit style={styles.explanation}>
            {explanation}
          </Text>
        }
      >
        <BrandIcon name="Info" size={scale(20)} color={AppColors.textPrimary} />
      </ControlledTooltip>
      <Text style={styles.value}>{`${percentage}%`}</Text>
      <BrandIcon name="Gift" size={scale(21)} color={AppColors.textPrimary} />
    </Bar>
  );
}

function ReleaseRestrictedBonusesProgressBar({ progress }: { progress: ReleaseProgress }) {
  const toText = useAmountText();
  const { offered, toGo, expiresAt } = progress;
  const validityDays = differenceInDays(expiresAt, Date.now());
  const caption = 'bonus.bonusReleaseRestrictedProgressLabel';
  return (
    <View>
      <Bar percentage={progress.totalWagerProgressPercentage || 0} label={translate('labels.cashGuarantee')}>
        <View style={styles.gap} />
        <Text style={styles.value}>{toText(offered)}</Text>
      </Bar>
      {validityDays > 0 && getTranslationsByKey(caption) ? (
        <Text style={styles.caption}>
          {translate(caption, { validityDays, wagerAmount: toText(toGo), amount: toText(offered) })}
        </Text>
      ) : null}
    </View>
  );
}

function Bar({ percentage, label, children }: { percentage: number; label: string; children: ReactNode }) {
  const width = useSharedValue(0);
  useEffect(() => {
    width.set(withDelay(300, withTiming(percentage, { duration: 700 })));
  }, [percentage]);
  const fill = useAnimatedStyle(() => ({ width: `${width.get()}%` }));
  return (
    <View>
      <View style={styles.header}>
        <Text style={styles.label}>{label}</Text>
        {children}
      </View>
      <View
        accessibilityRole="progressbar"
        accessibilityLabel={label}
        aria-valuenow={percentage}
        style={styles.track}
      >
        <Animated.View style={[styles.fill, fill]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: scale(6), marginBottom: scale(4) },
  info: { flexGrow: 1 },
  gap: { flex: 1 },
  explanation: { fontSize: scale(13), fontWeight: '600', color: AppColors.textSecondary },
  label: { flexShrink: 1, fontSize: scale(14), fontWeight: '600', color: AppColors.textPrimary },
  value: { fontSize: scale(14), fontWeight: '800', color: AppColors.textPrimary },
  caption: { marginTop: scale(4), fontSize: scale(12), fontWeight: '500', color: AppColors.textPrimary },
  track: {
    height: scale(11),
    overflow: 'hidden',
    borderRadius: scale(6),
    backgroundColor: alpha(AppColors.black, 0.15),
  },
  fill: { height: '100%', borderRadius: scale(6), backgroundColor: AppColors.black },
});
