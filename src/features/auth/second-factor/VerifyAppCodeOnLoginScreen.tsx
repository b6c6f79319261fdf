import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { translate } from '#/core/translation/i18n';
import { ContactUs } from '#/features/support/entry';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { AppColors } from '#/ui/theme/colors';
import { Divider } from '#/ui/theme/Divider';
import { Text } from '#/ui/theme/Text';
import { screenStyles } from '../screen-styles';
import { VerifyCodeForm } from './VerifyCodeForm';
import type { SecondFactorRoute } from './VerifyOtpCodeOnLoginScreen';

export const VerifyAppCodeOnLoginScreen = ({ route }: SecondFactorRoute) => (
  <ModalLayout testID="VerifyAppCodeOnLoginScreen-root">
    <KeyboardAwareScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={screenStyles.content}>
      <Text style={screenStyles.text}>{translate('multiFactorAuth.appVerifyCodeHeadline')}</Text>
      <VerifyCodeForm
        isCancelHidden
        isOnLoginAuthCode
        accessToken={route.params.accessToken}
        buttonTitle={translate('labels.verifyAndLogin')}
      />
      <Divider />
      <Text style={screenStyles.smallText}>{translate('faq.moreHelp')}</Text>
      <ContactUs isEmailVisible={false} color={AppColors.textPrimary} />
    </KeyboardAwareScrollView>
  </ModalLayout>
);
