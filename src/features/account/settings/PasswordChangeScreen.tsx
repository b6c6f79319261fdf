import { useState } from 'react';
import { useForm } from '#/core/forms/use-form';
import { Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';
import { dismissKeyboard } from '#/core/utils/timing';
import { Button } from '#/ui/buttons/Button';
import { FormScreen } from '#/ui/forms/FormScreen';
import { formStyles } from '#/ui/forms/form-styles';
import { FormInput } from '#/ui/inputs/FormInput';
import { withVisibilityToggler } from '#/ui/inputs/with-visibility-toggler';
import { changePassword } from './change-password';
import { passwordFormFields } from './password-form';

type Name = keyof typeof passwordFormFields;

const PasswordInput = withVisibilityToggler(FormInput);
const ACCESSIBILITY_LABEL = 'Save new password button';

const INPUTS = [
  { name: 'currentPassword', label: 'labels.currentPassword', autoComplete: 'current-password' },
  { name: 'newPassword', label: 'labels.newPassword', autoComplete: 'new-password' },
  { name: 'confirmPassword', label: 'labels.confirmPassword', autoComplete: 'new-password' },
] as const;

/** Typed twice, the new password is judged together with its repetition. */
const REPETITION: Partial<Record<Name, Name>> = {
  newPassword: 'confirmPassword',
  confirmPassword: 'newPassword',
};

export function PasswordChangeScreen() {
  const { values, field, change, checkField, isComplete, isSubmitting, submit } =
    useForm<Name>(passwordFormFields);
  /** Nobody knows yet whether it holds. */
  const [doubted, setDoubted] = useState<string>();
  const isDisabled = !isComplete || INPUTS.some(({ name }) => !values[name]);

  const leave = (name: Name) => {
    checkField(name);
    const other = REPETITION[name];
    if (other && values[other]) checkField(other);
  };

  const save = () =>
    submit(async ({ currentPassword, newPassword }) => {
      await dismissKeyboard();
      const passwords = { oldPassword: String(currentPassword), newPassword: String(newPassword) };
      const outcome = await changePassword(passwords, passwords.newPassword === doubted);
      setDoubted(outcome === 'unknown' ? passwords.newPassword : undefined);
      if (outcome !== 'done') return;
      Toast.success({ message: translate('generic.passwordUpdated') });
      for (const { name } of INPUTS) change(name, null);
    });

  return (
    <FormScreen testID="PasswordChangeScreen-root">
      {INPUTS.map(({ name, label, autoComplete }) => (
        <PasswordInput
          key={name}
          {...field(name)}
          testID={`PasswordChangeScreen-${name}-input`}
          label={translate(label)}
          autoComplete={autoComplete}
          autoCapitalize="none"
          autoCorrect={false}
          onBlur={() => leave(name)}
          containerStyle={formStyles.field}
        />
      ))}
      <Button
        testID="PasswordChangeScreen-save-btn"
        accessibilityLabel={isDisabled ? `${ACCESSIBILITY_LABEL} disabled` : ACCESSIBILITY_LABEL}
        title={translate('labels.saveNewPassword')}
        bold
        color="accent"
        size="lg"
        loading={isSubmitting}
        disabled={isDisabled}
        onPress={save}
      />
    </FormScreen>
  );
}
