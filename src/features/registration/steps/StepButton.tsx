import { CommonActions } from '@react-navigation/native';
import type { RegistrationConfig, RegistrationField } from '#/api/platform-layer/registration';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { rememberPlace } from '#/core/navigation/root-navigation';
import { useNavigation } from '#/core/navigation/use-navigation';
import { useSignalValue } from '#/core/signals';
import { Toast } from '#/core/toast';
import { dismissKeyboard } from '#/core/utils/timing';
import { dispatchTrackingUiInteractionRegStepChanged } from '#/tracking/dispatchers/interactions';
import { Button } from '#/ui/buttons/Button';
import { AppColors } from '#/ui/theme/colors';
import { type RegistrationForm, useRegistrationForm } from '../form/registration-form';
import { validateStep } from '../form/validate-field';
import { attemptLogin } from '../submit/attempt-login';
import { useSubmit } from '../submit/use-submit';
import { getStepRoute } from './step-routes';

interface Props {
  title: string;
  config: RegistrationConfig;
  /** All that the step shows. */
  fields: readonly RegistrationField[];
}

/** Checks the step and goes on to the next one; with a known e-mail it logs in instead. */
export function VexaContinueButton({ step, ...props }: Props & { step: number }) {
  const form = useRegistrationForm();
  const navigation = useNavigation();
  const required = props.fields
    .filter(({ isOptional }) => !isOptional)
    .map((field) => field.providerFieldName);
  const canLogIn = required.includes('emailID') && required.includes('password');

  const goOn = async (isValid: boolean) => {
    if (canLogIn && form.isEmailKnown.peek()) return attemptLogin(form);
    if (!isValid) return;
    Toast.hide();
    dispatchTrackingUiInteractionRegStepChanged(step, step + 1);
    navigation.dispatch(CommonActions.navigate(getStepRoute(step + 1)));
  };
  return <StepButton {...props} goOn={goOn} errorName={getStepRoute(step + 1)} />;
}

/** Checks the last step and sends the form. */
export function VexaSubmitButton(props: Props) {
  const { submit, resumeLost } = useSubmit(props.config);
  const goOn = async (isValid: boolean) => {
    if (isValid) await submit();
  };
  return <StepButton {...props} isDone={resumeLost} goOn={goOn} errorName="VexaSubmitButton" />;
}

interface StepButtonProps extends Props {
  /** Whether an earlier press has turned out well after all. */
  isDone?: () => Promise<boolean>;
  goOn: (isValid: boolean) => Promise<void>;
  errorName: string;
}

function StepButton({ title, config, fields, isDone, goOn, errorName }: StepButtonProps) {
  const form = useRegistrationForm();
  const data = useSignalValue(form.data);
  const errors = useSignalValue(form.errors);
  const isBusy = useSignalValue(form.isBusy);
  const isComplete = fields.every(
    ({ isOptional, providerFieldName }) => isOptional || providerFieldName in data,
  );

  const work = async () => {
    const isHere = rememberPlace();
    await dismissKeyboard();
    if (await isDone?.()) return;
    const isValid = await validateStep(form, config.steps, fields);
    if (isHere()) await goOn(isValid);
  };
  return (
    <Button
      testID="Signup-step-btn"
      title={title}
      color="accent"
      bold
      titleStyle={{ color: isComplete ? AppColors.textPrimary : AppColors.disabledBtnSecondaryTitle }}
      loading={isBusy}
      disabled={fields.some(({ providerFieldName }) => Boolean(errors[providerFieldName]))}
      onPress={() => runStep(form, work, errorName)}
    />
  );
}

/** One at a time for all steps: while one of them is being sent, the player may go back, but not on from there. */
async function runStep({ isBusy }: RegistrationForm, work: () => Promise<void>, errorName: string) {
  if (isBusy.peek()) return;
  isBusy.value = true;
  try {
    await work();
  } catch (failure) {
    getLogger().error(new AppError('Cannot continue with registration', errorName, failure));
  } finally {
    isBusy.value = false;
  }
}
