import { useEffect } from 'react';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { useSendOtpTokenAnonymousMutation } from '#/api/platform-layer/sessions';
import { translate } from '#/core/translation/i18n';
import { Button } from '#/ui/buttons/Button';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { Divider } from '#/ui/theme/Divider';
import { Text } from '#/ui/theme/Text';
import { screenStyles } from '../screen-styles';
import { VerifyCodeForm } from './VerifyCodeForm';

export interface SecondFactorRoute {
  route: { params: { accessToken: string } };
}

/** Asks for the code that the platform sends when this screen opens. */
export function VerifyOtpCodeOnLoginScreen({ route }: SecondFactorRoute) {
  const { accessToken } = route.params;
  const [sendOtpToken, { isLoading }] = useSendOtpTokenAnonymousMutation();

  const send = () => {
    sendOtpToken({ accessToken });
  };
  useEffect(send, [accessToken]);

  return (
    <ModalLayout testID="VerifyOtpCodeOnLoginScreen-root">
      <KeyboardAwareScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={screenStyles.content}
      >
        <Text style={screenStyles.text}>{translate('multiFactorAuth.otpVerifyCodeHeadline')}</Text>
        <VerifyCodeForm
          isCancelHidden
          isOnLoginAuthCode
          accessToken={accessToken}
          buttonTitle={translate('labels.verifyAndLogin')}
        />
        <Divider />
        <Text style={screenStyles.smallText}>{translate('multiFactorAuth.otpVerifyCodeResendLabel')}</Text>
        <Button type="clear" title={translate('labels.resendCode')} loading={isLoading} onPress={send} />
      </KeyboardAwareScrollView>
    </ModalLayout>
  );
}
