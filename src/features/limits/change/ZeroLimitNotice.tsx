import { StyleSheet } from 'react-native';
import Animated, { FadeInLeft, FadeOutUp } from 'react-native-reanimated';
import { DEFAULT_ANIMATION_DURATION } from '#/constants/animations';
import { translate } from '#/core/translation/i18n';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

/** A limit of zero stops all deposits, which the player should know before. */
export const ZeroLimitNotice = () => (
  <Animated.View
    entering={FadeInLeft.duration(DEFAULT_ANIMATION_DURATION)}
    exiting={FadeOutUp.duration(DEFAULT_ANIMATION_DURATION)}
    style={styles.box}
  >
    <Text style={styles.text}>{translate('limitAmountSelect.limitZeroDepositNotice')}</Text>
  </Animated.View>
);

const styles = StyleSheet.create({
  box: {
    marginBottom: scale(8),
    padding: scale(15),
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: AppColors.yellow,
  },
  text: { fontSize: scale(14), lineHeight: scale(20), color: AppColors.textPrimary },
});
