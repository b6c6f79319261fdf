import { useEffect } from 'react';
import { ScrollView } from 'react-native';
import { useForgotPasswordMutation } from '#/api/back-office/profile';
import { COUNTRY_CODES } from '#/constants/markets';
import { useNavigation } from '#/core/navigation/use-navigation';
import { translate } from '#/core/translation/i18n';
import { Button } from '#/ui/buttons/Button';
import { RenderHTML } from '#/ui/html/RenderHTML';
import { ErrorHelperText } from '#/ui/inputs/ErrorHelperText';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { Divider } from '#/ui/theme/Divider';
import { Text } from '#/ui/theme/Text';
import { screenStyles } from '../screen-styles';
import { ContactUsWithMarketCheck } from './ContactUsWithMarketCheck';

/** The same confirmation for every address: it must not tell who has an account. */
export function ForgotPasswordStep2({
  route,
}: {
  route: { params: { step1Data: { email: string | null } } };
}) {
  const email = route.params.step1Data.email?.trim().toLowerCase();
  const navigation = useNavigation();
  const [forgotPassword, { isError, isLoading }] = useForgotPasswordMutation();

  const send = () => {
    if (email) forgotPassword({ emailId: email });
  };
  useEffect(send, [email]);

  return (
    <ModalLayout testID="ForgotPasswordStep2-root">
      <ScrollView contentContainerStyle={screenStyles.content}>
        {isError ? (
          <ErrorHelperText
            testID="ForgotPasswordStep2"
            helperText={translate('errors.errorOccurredTryAgain')}
            style={[screenStyles.text, screenStyles.error]}
          />
        ) : (
          <>
            <Text style={screenStyles.text}>
              {translate('recoverPassword.emailStepSuccessDescription', { email })}
            </Text>
            <Divider />
            <RenderHTML html={translate('generic.notRecievedEmail')} baseStyle={screenStyles.smallText} />
          </>
        )}
        <Button
          type="clear"
          title={translate('labels.resendResetLink')}
          loading={isLoading}
          onPress={isError ? send : () => navigation.goBack()}
        />
        <ContactUsWithMarketCheck enabledForMarkets={[COUNTRY_CODES.in]} />
      </ScrollView>
    </ModalLayout>
  );
}
