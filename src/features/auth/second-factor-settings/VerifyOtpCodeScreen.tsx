import { useEnableMultiFactorAuthMutation } from '#/api/platform-layer/sessions';
import { MULTI_FACTOR_AUTH_TYPES } from '#/constants/app';
import type { AccountRoutes, ScreenProps } from '#/core/navigation/routes';
import { translate } from '#/core/translation/i18n';
import { Button } from '#/ui/buttons/Button';
import { FormScreen } from '#/ui/forms/FormScreen';
import { formStyles } from '#/ui/forms/form-styles';
import { Divider } from '#/ui/theme/Divider';
import { Text } from '#/ui/theme/Text';
import { VerifyCodeForm } from '../second-factor/VerifyCodeForm';

/** The phone form before this screen has had the first code sent. */
export function VerifyOtpCodeScreen({ route }: ScreenProps<AccountRoutes['VerifyOtpCodeModal']>) {
  const type = route.params?.type;
  const [enable, { isLoading }] = useEnableMultiFactorAuthMutation();
  return (
    <FormScreen testID="VerifyOtpCodeScreen-root" intro={translate('multiFactorAuth.otpVerifyCodeHeadline')}>
      <VerifyCodeForm type={type ?? MULTI_FACTOR_AUTH_TYPES.OTP} buttonTitle={translate('labels.connect')} />
      <Divider />
      <Text style={formStyles.smallText}>{translate('multiFactorAuth.otpVerifyCodeResendLabel')}</Text>
      <Button
        type="clear"
        title={translate('labels.resendCode')}
        loading={isLoading}
        onPress={() => type && enable({ type })}
      />
    </FormScreen>
  );
}
