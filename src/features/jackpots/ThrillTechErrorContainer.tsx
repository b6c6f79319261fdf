import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAppSelector } from '#/core/store/hooks';
import { selectIsOptedIn } from '#/core/store/thrill-tech';
import { translate } from '#/core/translation/i18n';
import { BrandIcon } from '#/icons/BrandIcon';
import { AppColors, alpha } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

/** Says that the jackpot service cannot be reached, and what that means for the player. */
export function ThrillTechErrorContainer({ style }: { style?: StyleProp<ViewStyle> }) {
  const isOptedIn = useAppSelector(selectIsOptedIn);
  return (
    <View style={[styles.notice, style]}>
      <BrandIcon name="Warning" color={AppColors.white} />
      <Text style={styles.message}>
        {isOptedIn
          ? translate('thrillTech.jackpotUnavailableOptedIn')
          : translate('thrillTech.jackpotUnavailableOptedOut')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(8),
    padding: scale(11),
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: alpha(AppColors.white, 0.1),
  },
  message: { flexShrink: 1, fontSize: scale(11), lineHeight: scale(18), color: AppColors.white },
});
