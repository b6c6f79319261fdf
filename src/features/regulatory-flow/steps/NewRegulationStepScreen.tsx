import { translate } from '#/core/translation/i18n';
import { RegulatoryStepModal } from '#/ui/modals/RegulatoryStepModal';
import { scale } from '#/ui/theme/sizes';
import { markStepPassed } from '../user-tags';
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

const headline = { fontSize: scale(15) };
