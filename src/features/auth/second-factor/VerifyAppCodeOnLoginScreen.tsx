import type { Routes, ScreenProps } from '#/core/navigation/routes';
import { translate } from '#/core/translation/i18n';
import { ContactUs } from '#/features/support/entry';
import { FormScreen } from '#/ui/forms/FormScreen';
import { formStyles } from '#/ui/forms/form-styles';
import { AppColors } from '#/ui/theme/colors';
import { Divider } from '#/ui/theme/Divider';
import { Text } from '#/ui/theme/Text';
import { VerifyCodeForm } from './VerifyCodeForm';

export const VerifyAppCodeOnLoginScreen = ({ route }: ScreenProps<Routes['VerifyAppCodeOnLoginModal']>) => (
  <FormScreen
    testID="VerifyAppCodeOnLoginScreen-root"
    intro={translate('multiFactorAuth.appVerifyCodeHeadline')}
  >
    <VerifyCodeForm
      isCancelHidden
      isOnLoginAuthCode
      accessToken={route.params.accessToken}
      buttonTitle={translate('labels.verifyAndLogin')}
    />
    <Divider />
    <Text style={formStyles.smallText}>{translate('faq.moreHelp')}</Text>
    <ContactUs isEmailVisible={false} color={AppColors.textPrimary} />
  </FormScreen>
);
