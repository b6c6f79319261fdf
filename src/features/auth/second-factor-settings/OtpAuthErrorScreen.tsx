import { StyleSheet } from 'react-native';
import { useNavigation } from '#/core/navigation/use-navigation';
import { translate } from '#/core/translation/i18n';
import { Button } from '#/ui/buttons/Button';
import { FormScreen } from '#/ui/forms/FormScreen';
import { formStyles } from '#/ui/forms/form-styles';
import { ImgIx } from '#/ui/images/ImgIx';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

export function OtpAuthErrorScreen() {
  const navigation = useNavigation();
  return (
    <FormScreen testID="OtpAuthErrorScreen-root">
      <ImgIx src="/icons/warning.svg" height={scale(80)} resizeMode="contain" />
      <Text style={[formStyles.text, styles.text]}>{translate('errors.mfaInvalidPhoneNumber')}</Text>
      <Button title={translate('labels.goBack')} onPress={() => navigation.goBack()} />
    </FormScreen>
  );
}

const styles = StyleSheet.create({ text: { textAlign: 'center' } });
