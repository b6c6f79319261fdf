import { StyleSheet, View } from 'react-native';
import { translate } from '#/core/translation/i18n';
import { Button } from '#/ui/buttons/Button';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

/** Stands where a form can't go on without a list, such as that of the countries, which could not be loaded. */
export const MissingList = ({ onRetry }: { onRetry: () => unknown }) => (
  <View style={styles.box}>
    <Text style={styles.text}>{translate('errors.somethingWentWrong')}</Text>
    <Button type="outline" title={translate('generic.tryAgain')} onPress={onRetry} />
  </View>
);

const styles = StyleSheet.create({
  box: { flexGrow: 1, gap: scale(8) },
  text: { fontSize: scale(14), textAlign: 'center', color: AppColors.textPrimary },
});
