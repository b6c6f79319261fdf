import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { useEnableMultiFactorAuthMutation } from '#/api/platform-layer/sessions';
import type { MultiFactorAuthType } from '#/constants/app';
import { translate } from '#/core/translation/i18n';
import { Button } from '#/ui/buttons/Button';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { Divider } from '#/ui/theme/Divider';
import { Text } from '#/ui/theme/Text';
import { screenStyles } from '../screen-styles';
import { VerifyCodeForm } from '../second-factor/VerifyCodeForm';

/** The phone form before this screen has had the first code sent. */
export function VerifyOtpCodeScreen({ route }: { route: { params?: { type?: MultiFactorAuthType } } }) {
  const type = route.params?.type;
  const [enable, { isLoading }] = useEnableMultiFactorAuthMutation();
  return (
    <ModalLayout testID="VerifyOtpCodeScreen-root">
      <KeyboardAwareScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={screenStyles.content}
      >
        <Text style={screenStyles.text}>{translate('multiFactorAuth.otpVerifyCodeHeadline')}</Text>
        <VerifyCodeForm buttonTitle={translate('labels.connect')} />
        <Divider />
        <Text style={screenStyles.smallText}>{translate('multiFactorAuth.otpVerifyCodeResendLabel')}</Text>
        <Button
          type="clear"
          title={translate('labels.resendCode')}
          loading={isLoading}
          onPress={() => type && enable({ type })}
        />
      </KeyboardAwareScrollView>
    </ModalLayout>
  );
}
