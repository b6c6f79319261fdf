import { StyleSheet, View } from 'react-native';
import { errorText } from '#/core/forms/error-text';
import { translate } from '#/core/translation/i18n';
import { Button } from '#/ui/buttons/Button';
import { FormInput, type FormInputProps } from '#/ui/inputs/FormInput';
import { FormSwitch } from '#/ui/inputs/FormSwitch';
import { withVisibilityToggler } from '#/ui/inputs/with-visibility-toggler';
import { AppColors, alpha } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import type { LoginModalState } from './use-login-modal-state';

const PasswordInput = withVisibilityToggler(FormInput);

export function LoginForm({
  form,
  field,
  loginHandler,
  isConfirmFitToPlayRequired,
  isTncRequired,
  handleFitToPlayChange,
  fitToPlayStatus,
  fitToPlayError,
  isLoading,
  hasErrors,
  onForgottenPasswordButtonPress,
  onSignupButtonPress,
  onTncPress,
}: Omit<LoginModalState, 'modalBackground'>) {
  const isDisabled = !form.values.email || !form.values.password || hasErrors;
  return (
    <View style={styles.form}>
      <FormInput
        {...fieldLook}
        {...field('email')}
        testID="LoginScreen-email-input"
        label={translate('labels.email')}
        autoComplete="username"
        textContentType="username"
        keyboardType="email-address"
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => form.focus('password')}
      />
      <PasswordInput
        {...fieldLook}
        {...field('password')}
        visibilityTogglerColor={AppColors.textSecondary}
        testID="LoginScreen-password-input"
        label={translate('labels.password')}
        autoComplete="current-password"
        textContentType="password"
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="done"
        returnKeyLabel="Login"
        onSubmitEditing={loginHandler}
      />
      {isConfirmFitToPlayRequired && (
        <View style={styles.fitToPlay}>
          <FormSwitch
            testID="LoginScreen-ontarioFitToPlay-switch"
            title={translate('login.ontarioFitToPlay')}
            titleStyle={styles.fitToPlayTitle}
            containerStyle={styles.fitToPlayRow}
            value={fitToPlayStatus}
            helperText={errorText(fitToPlayError)}
            onChange={handleFitToPlayChange}
          />
        </View>
      )}
      <Button
        testID="LoginScreen-login-btn"
        title={translate('navigation.login')}
        accessibilityLabel={isDisabled ? 'Login button disabled' : 'Login button'}
        bold
        color="accent"
        loading={isLoading}
        disabled={isDisabled}
        onPress={loginHandler}
      />
      {isTncRequired && (
        <Text style={styles.terms}>
          {translate('login.agreeToTnc')}{' '}
          <Text accessibilityRole="link" style={styles.link} onPress={onTncPress}>
            {translate('navigation.termAndConditions')}
          </Text>
        </Text>
      )}
      <Button
        type="clear"
        size="sm"
        title={translate('login.forgotPassword')}
        titleStyle={styles.text}
        buttonStyle={styles.lowButton}
        onPress={onForgottenPasswordButtonPress}
      />
      <View style={styles.signUp}>
        <Text style={styles.text}>{translate('login.notRegistered')}</Text>
        <Button
          type="clear"
          size="sm"
          title={`${translate('labels.signup')}!`}
          titleStyle={styles.signUpTitle}
          buttonStyle={styles.lowButton}
          onPress={onSignupButtonPress}
        />
      </View>
    </View>
  );
}

const INPUT_COLOR = AppColors.textSecondary;

const fieldLook = {
  textColor: INPUT_COLOR,
  cursorColor: INPUT_COLOR,
  selectionColor: alpha(INPUT_COLOR, 0.5),
  theme: {
    colors: { primary: INPUT_COLOR, label: alpha(AppColors.white, 0.5), error: AppColors.errorOnDark },
  },
  style: { backgroundColor: AppColors.inputBackgroundSecondary },
  helperTextStyle: { color: AppColors.errorOnDark },
  containerStyle: { flex: 0 },
} satisfies Partial<FormInputProps>;

const styles = StyleSheet.create({
  form: { gap: scale(4) },
  fitToPlay: {
    marginBottom: scale(12),
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: AppColors.lightGray,
  },
  fitToPlayRow: { paddingHorizontal: scale(15), borderRadius: DEFAULT_BORDER_RADIUS },
  fitToPlayTitle: { fontSize: scale(13), lineHeight: scale(18) },
  terms: {
    marginTop: scale(4),
    fontSize: scale(11),
    lineHeight: scale(16),
    textAlign: 'center',
    color: INPUT_COLOR,
  },
  link: { textDecorationLine: 'underline' },
  text: { flexShrink: 1, fontSize: scale(14), fontWeight: '500', color: INPUT_COLOR },
  /** The sheet shows the whole form at its lowest; a press still has room around the text. */
  lowButton: { minHeight: scale(28), paddingHorizontal: scale(8) },
  signUp: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
  signUpTitle: { fontSize: scale(14), fontWeight: '700', color: AppColors.yellow },
});
