import { StyleSheet, View } from 'react-native';
import { useNavigation } from '#/core/navigation/use-navigation';
import { translate } from '#/core/translation/i18n';
import { Button } from '#/ui/buttons/Button';
import { ImgIx } from '#/ui/images/ImgIx';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { screenStyles } from '../screen-styles';

export function OtpAuthErrorScreen() {
  const navigation = useNavigation();
  return (
    <ModalLayout testID="OtpAuthErrorScreen-root">
      <View style={screenStyles.content}>
        <ImgIx src="/icons/warning.svg" height={scale(80)} resizeMode="contain" />
        <Text style={[screenStyles.text, styles.text]}>{translate('errors.mfaInvalidPhoneNumber')}</Text>
        <Button title={translate('labels.goBack')} onPress={() => navigation.goBack()} />
      </View>
    </ModalLayout>
  );
}

const styles = StyleSheet.create({ text: { textAlign: 'center' } });
