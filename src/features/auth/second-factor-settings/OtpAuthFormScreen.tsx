import { useState } from 'react';
import { useEnableMultiFactorAuthMutation } from '#/api/platform-layer/sessions';
import { MULTI_FACTOR_AUTH_TYPES } from '#/constants/app';
import { useNavigation } from '#/core/navigation/use-navigation';
import { selectUserProfile } from '#/core/player/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { translate } from '#/core/translation/i18n';
import { extractCountryCode, formatCountryCallingCode } from '#/core/utils/strings';
import { Button } from '#/ui/buttons/Button';
import { FormScreen } from '#/ui/forms/FormScreen';
import { formStyles } from '#/ui/forms/form-styles';
import { PhoneNumberInput } from '#/ui/inputs/PhoneNumberInput';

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
      extractCountryCode(selection) === profile?.mobileIsdCode && phoneNumber === profile.mobileNumber;
    if (!isOwnNumber) return navigation.navigate('AccountStack', { screen: 'OtpAuthErrorModal' });
    await enable({ type: OTP });
    navigation.navigate('AccountStack', { screen: 'VerifyOtpCodeModal', params: { type: OTP } });
  };

  return (
    <FormScreen testID="OtpAuthFormScreen-root" intro={translate('multiFactorAuth.otpAuthPageHeading')}>
      <PhoneNumberInput
        testID="OtpAuthFormScreen-phone-input"
        accessibilityLabel={translate('labels.phoneNumber')}
        userCallingCode={selection}
        onChangeSelectedCountry={(country) => setSelection(formatCountryCallingCode(country))}
        value={phoneNumber}
        onChangeText={(text) => {
          if (!Number.isNaN(Number(text))) setPhoneNumber(text);
        }}
        containerStyle={formStyles.field}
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
    </FormScreen>
  );
}
