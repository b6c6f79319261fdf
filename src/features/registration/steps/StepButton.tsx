import { CommonActions } from '@react-navigation/native';
import type { RegistrationConfig, RegistrationField } from '#/api/platform-layer/registration';
import { useNavigation } from '#/core/navigation/use-navigation';
import { useSignalValue } from '#/core/signals';
import { Toast } from '#/core/toast';
import { dismissKeyboard } from '#/core/utils/timing';
import { dispatchTrackingUiInteractionRegStepChanged } from '#/tracking/dispatchers/interactions';
import { Button } from '#/ui/buttons/Button';
import { AppColors } from '#/ui/theme/colors';
import { useRegistrationForm } from '../form/registration-form';
import { validateStep } from '../form/validate-field';
import type { Registration } from '../open-account';
import { attemptLogin } from '../submit/attempt-login';
import { useRegistration } from '../submit/use-registration';
import { getStepRoute } from './step-routes';

interface Props {
  title: string;
  config: RegistrationConfig;
  /** All that the step shows. */
  fields: readonly RegistrationField[];
}

/** Checks the step and goes on to the next one. */
export function VexaContinueButton({ step, ...props }: Props & { step: number }) {
  const navigation = useNavigation();
  const openNextStep = () => {
    Toast.hide();
    dispatchTrackingUiInteractionRegStepChanged(step, step + 1);
    navigation.dispatch(CommonActions.navigate(getStepRoute(step + 1)));
  };
  return <StepButton {...props} goOn={async () => openNextStep} />;
}

/** Checks the last step and sends the form. */
export const VexaSubmitButton = (props: Props) => (
  <StepButton {...props} goOn={useRegistration(props.config)} />
);

interface StepButtonProps extends Props {
  goOn: () => Promise<Registration | (() => void) | undefined>;
}

/** With a known e-mail address and its password the player is logged in instead. */
function StepButton({ title, config, fields, goOn }: StepButtonProps) {
  const form = useRegistrationForm();
  const data = useSignalValue(form.data);
  const errors = useSignalValue(form.errors);
  const isBusy = useSignalValue(form.accounts.isBusy);
  const isSent = useSignalValue(form.accounts.isSent);
  const isComplete = fields.every(
    ({ isOptional, providerFieldName }) => isOptional || providerFieldName in data,
  );
  const canLogIn = ['emailID', 'password'].every((name) =>
    fields.some(({ providerFieldName, isOptional }) => providerFieldName === name && !isOptional),
  );

  const press = () =>
    form.accounts.press(async ({ attempt, isHere }) => {
      await dismissKeyboard();
      const isValid = await validateStep(form, config.steps, fields);
      if (!isHere()) return undefined;
      if (canLogIn && form.isEmailKnown.peek()) return attemptLogin(form, attempt);
      return isValid ? goOn() : undefined;
    });
  return (
    <Button
      testID="Signup-step-btn"
      title={title}
      color="accent"
      bold
      titleStyle={{ color: isComplete ? AppColors.textPrimary : AppColors.disabledBtnSecondaryTitle }}
      loading={isBusy}
      disabled={!isSent && fields.some(({ providerFieldName }) => Boolean(errors[providerFieldName]))}
      onPress={press}
    />
  );
}
