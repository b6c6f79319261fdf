import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { COUNTRY_CODES } from '#/constants/markets';
import { initFormErrors, validateFormAsync } from '#/core/forms/form-state';
import { string } from '#/core/forms/schema';
import { useNavigation } from '#/core/navigation/use-navigation';
import { translate } from '#/core/translation/i18n';
import { Button } from '#/ui/buttons/Button';
import { FormInput } from '#/ui/inputs/FormInput';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { Text } from '#/ui/theme/Text';
import { screenStyles } from '../screen-styles';
import { ContactUsWithMarketCheck } from './ContactUsWithMarketCheck';

const forgotPassword1FormFields = { email: { validationSchema: string().email() } };

export function ForgotPasswordStep1({ route }: { route: { params?: { email?: string } } }) {
  const givenEmail = route.params?.email?.toLowerCase() ?? null;
  const navigation = useNavigation();
  const [email, setEmail] = useState(givenEmail);
  const [error, setError] = useState(givenEmail ? null : initFormErrors(forgotPassword1FormFields).email);
  const [isChecking, setIsChecking] = useState(false);

  const validate = async () => {
    const { email: found } = await validateFormAsync(forgotPassword1FormFields, { email });
    setError(found);
    return !found;
  };

  const goOn = async () => {
    setIsChecking(true);
    const isValid = await validate();
    setIsChecking(false);
    if (isValid) navigation.navigate('ForgotPasswordStep2', { step1Data: { email } });
  };

  return (
    <ModalLayout testID="ForgotPasswordStep1-root">
      <KeyboardAwareScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={screenStyles.content}
      >
        <Text style={screenStyles.text}>{translate('recoverPassword.emailStepDescription')}</Text>
        <FormInput
          testID="ForgotPasswordStep1-email-input"
          label={translate('labels.email')}
          value={email ?? ''}
          error={Boolean(error)}
          helperText={typeof error === 'string' ? translate(error) : ''}
          keyboardType="email-address"
          textContentType="emailAddress"
          autoComplete="email"
          autoCapitalize="none"
          autoCorrect={false}
          returnKeyType="send"
          onChangeText={(text) => {
            setEmail(text);
            setError(null);
          }}
          onBlur={validate}
          onSubmitEditing={goOn}
          containerStyle={styles.field}
        />
        <Button
          testID="ForgotPasswordStep1-send-btn"
          title={translate('recoverPassword.sendResetEmailBtn')}
          bold
          color="accent"
          size="lg"
          loading={isChecking}
          disabled={error !== null}
          onPress={goOn}
        />
        <ContactUsWithMarketCheck enabledForMarkets={[COUNTRY_CODES.in]} />
      </KeyboardAwareScrollView>
    </ModalLayout>
  );
}

const styles = StyleSheet.create({ field: { flex: 0 } });
