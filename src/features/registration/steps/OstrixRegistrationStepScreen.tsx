import { StyleSheet, View } from 'react-native';
import Animated, { LinearTransition } from 'react-native-reanimated';
import type { ScreenProps } from '#/core/navigation/routes';
import { translate } from '#/core/translation/i18n';
import { FormScreen } from '#/ui/forms/FormScreen';
import { StepProgressIndicator } from '#/ui/steps/StepProgressIndicator';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { getFields, getFieldsToRender, isGroup } from '../form/field-config';
import { useRegistrationData } from '../form/registration-form';
import { useRegistrationConfig } from '../use-registration-config';
import { VexaContinueButton, VexaSubmitButton } from './StepButton';
import { getStepIndex } from './step-routes';
import {
  VexaMarketingConsentCta,
  VexaMarketingConsentInfo,
  VexaStepDescription,
  VexaTermsAndConditions,
} from './step-texts';
import { VexaInputField } from './VexaInputField';
import { VexaInputGroup } from './VexaInputGroup';
import { VexaWelcomeOfferCard } from './VexaWelcomeOfferCard';

/** One step of the configured form. */
export function OstrixRegistrationStepScreen({ route }: ScreenProps<object | undefined>) {
  const { data: config } = useRegistrationConfig();
  const { countryCode } = useRegistrationData();
  const index = getStepIndex(route.name);
  const step = config?.steps[index];
  if (!config || !step) return null;

  const entries = getFieldsToRender(step.fields, countryCode);
  const button = { config, fields: getFields(entries) };
  const { stages, description, ctaLabel, termsDescription, marketingConsentInfo, marketingConsentLabel } =
    step.localisation ?? {};
  const isLast = index === config.steps.length - 1;
  return (
    <FormScreen
      testID={`OstrixRegistrationStep-${index}`}
      footer={
        isLast ? (
          <VexaSubmitButton {...button} title={ctaLabel || translate('registration.buttonStepTwo')} />
        ) : (
          <VexaContinueButton
            {...button}
            step={index}
            title={ctaLabel || translate('registration.buttonStepOne')}
          />
        )
      }
    >
      {stages?.length ? (
        <StepProgressIndicator
          steps={stages.map(({ body: { name, selected = false } }) => ({ body: { name, selected } }))}
          containerStyle={styles.progress}
        />
      ) : null}
      <VexaWelcomeOfferCard
        marketingContentId={step.marketingContentId}
        marketingContentType={step.marketingContentType}
      />
      {description ? <VexaStepDescription content={description} /> : null}
      <View style={styles.fields}>
        {entries.map((entry) =>
          isGroup(entry) ? (
            <VexaInputGroup key={entry.fields[0]?.providerFieldName} fields={entry.fields} />
          ) : (
            <VexaInputField key={entry.providerFieldName} field={entry} />
          ),
        )}
      </View>
      <Animated.View layout={LinearTransition} style={styles.texts}>
        {termsDescription ? <VexaTermsAndConditions content={termsDescription} /> : null}
        {marketingConsentInfo ? <VexaMarketingConsentInfo content={marketingConsentInfo} /> : null}
        {step.marketingConsent && <VexaMarketingConsentCta label={marketingConsentLabel} />}
      </Animated.View>
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  progress: { backgroundColor: AppColors.secondary },
  /** Each keeps a line for its error. */
  fields: { gap: scale(8) },
  texts: { gap: scale(8) },
});
