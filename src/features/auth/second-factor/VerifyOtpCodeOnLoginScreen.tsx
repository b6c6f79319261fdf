import { useEffect, useEffectEvent } from 'react';
import { useSendOtpTokenAnonymousMutation } from '#/api/platform-layer/sessions';
import type { Routes, ScreenProps } from '#/core/navigation/routes';
import { translate } from '#/core/translation/i18n';
import { Button } from '#/ui/buttons/Button';
import { FormScreen } from '#/ui/forms/FormScreen';
import { formStyles } from '#/ui/forms/form-styles';
import { Divider } from '#/ui/theme/Divider';
import { Text } from '#/ui/theme/Text';
import { VerifyCodeForm } from './VerifyCodeForm';

/** Asks for the code that the platform sends when this screen opens. */
export function VerifyOtpCodeOnLoginScreen({ route }: ScreenProps<Routes['VerifyOtpCodeOnLoginModal']>) {
  const { accessToken } = route.params;
  const [sendOtpToken, { isLoading }] = useSendOtpTokenAnonymousMutation();

  const send = () => {
    sendOtpToken({ accessToken });
  };
  const sendFirst = useEffectEvent(send);
  useEffect(() => sendFirst(), [accessToken]);

  return (
    <FormScreen
      testID="VerifyOtpCodeOnLoginScreen-root"
      intro={translate('multiFactorAuth.otpVerifyCodeHeadline')}
    >
      <VerifyCodeForm
        isCancelHidden
        isOnLoginAuthCode
        accessToken={accessToken}
        buttonTitle={translate('labels.verifyAndLogin')}
      />
      <Divider />
      <Text style={formStyles.smallText}>{translate('multiFactorAuth.otpVerifyCodeResendLabel')}</Text>
      <Button type="clear" title={translate('labels.resendCode')} loading={isLoading} onPress={send} />
    </FormScreen>
  );
}
