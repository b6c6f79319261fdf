import { StyleSheet } from 'react-native';
import { RootNavigation } from '#/core/navigation/root-navigation';
import { translate } from '#/core/translation/i18n';
import { Touchable } from '#/ui/buttons/Touchable';
import { AppColors, alpha } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

export const openTerms = () => {
  RootNavigation.navigate('ThrillTechTermsModal');
};

export const TermsLink = ({ onPress = openTerms }: { onPress?: () => void }) => (
  <Touchable onPress={onPress} style={styles.link}>
    <Text style={styles.label}>{translate('generic.termsAndConditions')}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  link: { alignSelf: 'center', justifyContent: 'center', minHeight: 44 },
  label: { fontSize: scale(11), color: alpha(AppColors.white, 0.8), textDecorationLine: 'underline' },
});
