import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { useEnableMultiFactorAuthMutation } from '#/api/platform-layer/sessions';
import { MULTI_FACTOR_AUTH_TYPES } from '#/constants/app';
import { selectUserProfile } from '#/core/localisation/selectors';
import { useNavigation } from '#/core/navigation/use-navigation';
import { useAppSelector } from '#/core/store/hooks';
import { translate } from '#/core/translation/i18n';
import { extractCountryCode, formatCountryCallingCode } from '#/core/utils/strings';
import { Button } from '#/ui/buttons/Button';
import { PhoneNumberInput } from '#/ui/inputs/PhoneNumberInput';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { Text } from '#/ui/theme/Text';
import { screenStyles } from '../screen-styles';

const { OTP } = MULTI_FACTOR_AUTH_TYPES;

/** The codes go to the number that the operator has; typing it proves that the player knows it. */
export function OtpAuthFormScreen() {
  const navigation = useNavigation();
  const profile = useAppSelector(selectUserProfile);
  const [selection, setSelection] = useState(() =>
    formatCountryCallingCode({ cca2: profile?.countryCode, idd: { root: profile?.mobileIsdCode } }),
  );
  const [phoneNumber, setPhoneNumber] = useState('');
  const [enable, { isLoading }] = useEnableMultiFactorAuthMutation();

  const confirm = async () => {
    const isOwnNumber =
      extractCountryCode(selection) === String(profile?.mobileIsdCode) &&
      phoneNumber === String(profile?.mobileNumber);
    if (!isOwnNumber) return navigation.navigate('AccountStack', { screen: 'OtpAuthErrorModal' });
    await enable({ type: OTP });
    navigation.navigate('AccountStack', { screen: 'VerifyOtpCodeModal', params: { type: OTP } });
  };

  return (
    <ModalLayout testID="OtpAuthFormScreen-root">
      <KeyboardAwareScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={screenStyles.content}
      >
        <Text style={screenStyles.text}>{translate('multiFactorAuth.otpAuthPageHeading')}</Text>
        <PhoneNumberInput
          testID="OtpAuthFormScreen-phone-input"
          accessibilityLabel={translate('labels.phoneNumber')}
          userCallingCode={selection}
          onChangeSelectedCountry={(country) => setSelection(formatCountryCallingCode(country))}
          value={phoneNumber}
          onChangeText={(text) => {
            if (!Number.isNaN(Number(text))) setPhoneNumber(text);
          }}
          containerStyle={styles.field}
        />
        <Button
          title={translate('labels.confirm')}
          bold
          color="accent"
          size="lg"
          loading={isLoading}
          disabled={!phoneNumber}
          onPress={confirm}
        />
        <Button type="clear" title={translate('labels.cancel')} onPress={() => navigation.goBack()} />
      </KeyboardAwareScrollView>
    </ModalLayout>
  );
}

const styles = StyleSheet.create({ field: { flex: 0 } });
