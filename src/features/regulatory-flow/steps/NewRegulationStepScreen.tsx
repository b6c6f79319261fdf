import { translate } from '#/core/translation/i18n';
import { RegulatoryStepModal } from '#/ui/modals/RegulatoryStepModal';
import { markStepPassed } from '../mark-step-passed';
import { headline } from './headline';
import type { StepProps } from './step-props';

/** Tells of the new licence. */
export const NewRegulationStepScreen = ({ step, isBusy, pass }: StepProps) => (
  <RegulatoryStepModal
    iconSrc="/icons/certificate.svg"
    headlineHtml={translate('generic.ontarioMigrationInfo')}
    headlineBaseStyles={headline}
    isLoading={isBusy}
    buttonProps={{
      title: translate('labels.continue'),
      onPress: () => pass(() => markStepPassed(step)),
    }}
  />
);
