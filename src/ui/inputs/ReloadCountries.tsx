import { StyleSheet, View } from 'react-native';
import { useGetCountryDetailsQuery } from '#/api/static-files/endpoints';
import { translate } from '#/core/translation/i18n';
import { Button } from '#/ui/buttons/Button';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

/** Stands where a form can't go on without the list of countries, which could not be loaded. */
export function ReloadCountries() {
  const { refetch } = useGetCountryDetailsQuery();
  return (
    <View style={styles.box}>
      <Text style={styles.text}>{translate('errors.somethingWentWrong')}</Text>
      <Button type="outline" title={translate('generic.tryAgain')} onPress={refetch} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flex: 1, gap: scale(8) },
  text: { fontSize: scale(14), textAlign: 'center', color: AppColors.textPrimary },
});
