import { StyleSheet, View } from 'react-native';
import { LimitActionTypes, type LimitPeriod, type LimitType } from '#/constants/limits';
import { BrandIcon } from '#/icons/BrandIcon';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { useLimitAmountText } from '../model/limit-texts';
import { usePendingLimitDuration } from '../model/use-pending-limit-duration';
import { LimitTitle } from './LimitTitle';

interface Props {
  type: LimitType;
  period: LimitPeriod;
  /** Nothing when the limit is about to go. */
  pendingAmount: number;
  pendingStartsAt: Date;
}

/** What is about to become of a limit, and when. */
export function PendingLimitDetails({ type, period, pendingAmount, pendingStartsAt }: Props) {
  const action = pendingAmount ? LimitActionTypes.UPDATE : LimitActionTypes.REMOVE;
  const duration = usePendingLimitDuration(pendingStartsAt, type, action);
  const textOf = useLimitAmountText(type);
  return (
    <View style={styles.details}>
      {pendingAmount > 0 && (
        <>
          <BrandIcon name="Arrow-Down" size={scale(24)} color={AppColors.yellow} aria-hidden />
          <LimitTitle type={type} period={period} amount={textOf(pendingAmount)} />
        </>
      )}
      <Text style={styles.duration}>{duration}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  details: { gap: scale(4) },
  duration: { fontSize: scale(13), fontWeight: '600', color: AppColors.yellow },
});
