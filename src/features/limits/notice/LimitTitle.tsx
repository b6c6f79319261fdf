import { StyleSheet } from 'react-native';
import type { LimitPeriod, LimitType } from '#/constants/limits';
import { capitalize } from '#/core/utils/strings';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { getLimitName } from '../model/limit-texts';

interface Props {
  type: LimitType;
  period: LimitPeriod;
  amount: string;
}

export const LimitTitle = ({ type, period, amount }: Props) => (
  <Text numberOfLines={3} style={styles.title}>
    {`${capitalize(getLimitName(type, period))} ${amount}`}
  </Text>
);

const styles = StyleSheet.create({
  title: { fontSize: scale(14), fontWeight: '700', color: AppColors.white },
});
