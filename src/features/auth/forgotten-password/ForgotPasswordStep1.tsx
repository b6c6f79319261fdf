import { COUNTRY_CODES } from '#/constants/markets';
import { string } from '#/core/forms/schema';
import { useForm } from '#/core/forms/use-form';
import type { ScreenProps } from '#/core/navigation/routes';
import { useNavigation } from '#/core/navigation/use-navigation';
import { translate } from '#/core/translation/i18n';
import { Button } from '#/ui/buttons/Button';
import { FormScreen } from '#/ui/forms/FormScreen';
import { formStyles } from '#/ui/forms/form-styles';
import { FormInput } from '#/ui/inputs/FormInput';
import type { ForgottenPasswordRoutes } from '../routes';
import { ContactUsWithMarketCheck } from './ContactUsWithMarketCheck';

const forgotPassword1FormFields = { email: { validationSchema: string().email() } };

export function ForgotPasswordStep1({ route }: ScreenProps<ForgottenPasswordRoutes['ForgotPasswordStep1']>) {
  const navigation = useNavigation();
  const { field, isComplete, isSubmitting, submit } = useForm({
    email: { ...forgotPassword1FormFields.email, default: route.params?.email?.toLowerCase() },
  });

  const goOn = () =>
    submit(({ email }) =>
      navigation.navigate('ForgottenPasswordModal', {
        screen: 'ForgotPasswordStep2',
        params: { step1Data: { email: String(email) } },
      }),
    );

  return (
    <FormScreen testID="ForgotPasswordStep1-root" intro={translate('recoverPassword.emailStepDescription')}>
      <FormInput
        {...field('email')}
        testID="ForgotPasswordStep1-email-input"
        label={translate('labels.email')}
        keyboardType="email-address"
        textContentType="emailAddress"
        autoComplete="email"
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="send"
        onSubmitEditing={goOn}
        containerStyle={formStyles.field}
      />
      <Button
        testID="ForgotPasswordStep1-send-btn"
        title={translate('recoverPassword.sendResetEmailBtn')}
        bold
        color="accent"
        size="lg"
        loading={isSubmitting}
        disabled={!isComplete}
        onPress={goOn}
      />
      <ContactUsWithMarketCheck enabledForMarkets={[COUNTRY_CODES.in]} />
    </FormScreen>
  );
}
