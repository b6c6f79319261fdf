import { StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { useNavigation } from '#/core/navigation/use-navigation';
import { translate } from '#/core/translation/i18n';
import { MegaphoneLg } from '#/icons/pictures';
import { Button } from '#/ui/buttons/Button';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

export function NoPromotions() {
  const { goBack } = useNavigation();
  return (
    <View style={styles.page}>
      <SvgXml xml={MegaphoneLg} width="100%" height={scale(70)} aria-hidden />
      <Text accessibilityRole="header" style={styles.title}>
        {translate('errors.noPromotionsTitle')}
      </Text>
      <Text style={styles.text}>{translate('errors.noPromotions')}</Text>
      <Button
        size="lg"
        type="clear"
        title={translate('errors.backToHome')}
        onPress={goBack}
        buttonStyle={styles.button}
        titleStyle={styles.buttonTitle}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: scale(14),
    paddingHorizontal: DEFAULT_HORIZONTAL_PADDING,
  },
  title: { fontSize: scale(20), fontWeight: '800', textAlign: 'center', color: AppColors.textPrimary },
  text: { fontSize: scale(14), fontWeight: '500', textAlign: 'center', color: AppColors.textPrimary },
  button: { marginTop: scale(10), backgroundColor: AppColors.backgroundSecondary },
  buttonTitle: { color: AppColors.white },
});
