import { useEffect, useEffectEvent } from 'react';
import { useForgotPasswordMutation } from '#/api/back-office/profile';
import { COUNTRY_CODES } from '#/constants/markets';
import type { ScreenProps } from '#/core/navigation/routes';
import { useNavigation } from '#/core/navigation/use-navigation';
import { translate } from '#/core/translation/i18n';
import { Button } from '#/ui/buttons/Button';
import { FormScreen } from '#/ui/forms/FormScreen';
import { formStyles } from '#/ui/forms/form-styles';
import { RenderHTML } from '#/ui/html/RenderHTML';
import { ErrorHelperText } from '#/ui/inputs/ErrorHelperText';
import { Divider } from '#/ui/theme/Divider';
import { Text } from '#/ui/theme/Text';
import type { ForgottenPasswordRoutes } from '../routes';
import { ContactUsWithMarketCheck } from './ContactUsWithMarketCheck';

/** The same confirmation for every address: it must not tell who has an account. */
export function ForgotPasswordStep2({ route }: ScreenProps<ForgottenPasswordRoutes['ForgotPasswordStep2']>) {
  const email = route.params.step1Data.email?.trim().toLowerCase();
  const navigation = useNavigation();
  const [forgotPassword, { isError, isLoading }] = useForgotPasswordMutation();

  const send = () => {
    if (email) forgotPassword({ emailId: email });
  };
  const sendFirst = useEffectEvent(send);
  useEffect(() => sendFirst(), [email]);

  return (
    <FormScreen testID="ForgotPasswordStep2-root">
      {isError ? (
        <ErrorHelperText
          testID="ForgotPasswordStep2"
          helperText={translate('errors.errorOccurredTryAgain')}
          style={[formStyles.text, formStyles.error]}
        />
      ) : (
        <>
          <Text style={formStyles.text}>
            {translate('recoverPassword.emailStepSuccessDescription', { email })}
          </Text>
          <Divider />
          <RenderHTML html={translate('generic.notRecievedEmail')} baseStyle={formStyles.smallText} />
        </>
      )}
      <Button
        type="clear"
        title={translate('labels.resendResetLink')}
        loading={isLoading}
        onPress={isError ? send : () => navigation.goBack()}
      />
      <ContactUsWithMarketCheck enabledForMarkets={[COUNTRY_CODES.in]} />
    </FormScreen>
  );
}
