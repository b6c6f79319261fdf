import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import type { RegistrationStep } from '#/api/platform-layer/registration';
import { ELEMENT_ID, ELEMENTS_CATEGORY } from '#/constants/tracking';
import { trackElement } from '#/core/events/track-element';
import type { FieldError } from '#/core/forms/validate';
import { useNavigation } from '#/core/navigation/use-navigation';
import { translate } from '#/core/translation/i18n';
import { dispatchTrackingUiInteractionAbandonRegistration } from '#/tracking/dispatchers/interactions';
import { ErrorScreen } from '#/ui/errors/ErrorScreen';
import { Loader } from '#/ui/loader/Loader';
import { ModalHeader } from '#/ui/modals/ModalHeader';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { ScreenStack, type StackScreens } from '#/ui/navigation/ScreenStack';
import { ClosureHandler } from '../ClosureHandler';
import { useFormDefaults } from '../form/defaults';
import { getAllFields } from '../form/field-config';
import {
  createRegistrationForm,
  OstrixRegistrationContext,
  type RegistrationForm,
} from '../form/registration-form';
import { useRegistrationConfig } from '../use-registration-config';
import { OstrixRegistrationStepScreen } from './OstrixRegistrationStepScreen';
import { getStepRoute } from './step-routes';

/** The form that the operator has configured: a screen for each step, and what they share. */
export function OstrixRegistrationStackNavigatorWithContext() {
  const [form] = useState(createRegistrationForm);
  return (
    <OstrixRegistrationContext value={form}>
      <OstrixRegistrationStackNavigatorWithClosureHandler form={form} />
    </OstrixRegistrationContext>
  );
}

function OstrixRegistrationStackNavigatorWithClosureHandler({ form }: { form: RegistrationForm }) {
  const { data } = useRegistrationConfig();
  const countOpenSteps = useCountOpenSteps();
  useFormDefaults(form, data?.steps);
  return (
    <ClosureHandler
      accounts={form.accounts}
      onLeave={() => reportAbandoned(form, data?.steps ?? [], countOpenSteps())}
      onStay={() => trackElement(ELEMENTS_CATEGORY.REGV2, ELEMENT_ID.BACK_TO_SIGNUP)}
    >
      <OstrixRegistrationStackNavigator />
    </ClosureHandler>
  );
}

function OstrixRegistrationStackNavigator() {
  const { data, isLoading, isFetching, refetch } = useRegistrationConfig();
  if (data?.steps.length) return <ScreenStack screens={toScreens(data.steps)} />;
  return (
    <ModalLayout>
      <ModalHeader title={translate('navigation.signup')} />
      {isLoading || isFetching ? (
        <Loader />
      ) : (
        <ErrorScreen buttonMessage={translate('generic.tryAgain')} buttonAction={refetch} />
      )}
    </ModalLayout>
  );
}

const toScreens = (steps: readonly RegistrationStep[]): StackScreens<Record<string, object | undefined>> =>
  Object.fromEntries(
    steps.map(({ localisation }, index) => [
      getStepRoute(index),
      {
        title: 'navigation.signup',
        screen: OstrixRegistrationStepScreen,
        options: localisation?.name ? { title: localisation.name } : undefined,
      },
    ]),
  );

function useCountOpenSteps() {
  const navigation = useNavigation();
  const { key } = useRoute();
  return () => navigation.getState()?.routes.find((route) => route.key === key)?.state?.routes.length ?? 0;
}

/** The same in every language. */
const keyOf = (error: FieldError) => (typeof error === 'object' ? error?.translation : error);

/** Which fields were empty and which wrong; never what stood in them. */
function reportAbandoned(
  form: RegistrationForm,
  steps: readonly RegistrationStep[],
  openSteps: number,
): void {
  const fields = getAllFields(steps).filter(({ type }) => type !== 'shadow');
  if (!fields.length) return;
  const data = form.data.peek();
  const errors = form.errors.peek();
  const names = fields.map(({ providerFieldName }) => providerFieldName);
  dispatchTrackingUiInteractionAbandonRegistration({
    step: String(openSteps + 1),
    empty: names.filter((name) => !data[name]).join(','),
    error: names
      .filter((name) => errors[name])
      .map((name) => `${name}: ${keyOf(errors[name])}`)
      .join(','),
  });
}
