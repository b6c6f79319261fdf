import { translate } from '#/core/translation/i18n';
import { ContactUs } from '#/features/support/entry';
import { RegulatoryStepModal } from '#/ui/modals/RegulatoryStepModal';
import { AppColors } from '#/ui/theme/colors';
import { headline } from './headline';
import type { StepProps } from './step-props';

/** Somebody looks at the player's documents; there is nothing to do but to know it. */
export const PendingReviewStepScreen = ({ isBusy, pass }: StepProps) => (
  <RegulatoryStepModal
    iconSrc="/icons/review.svg"
    headlineHtml={translate('generic.kycPendingReviewDescription')}
    headlineBaseStyles={headline}
    isLoading={isBusy}
    buttonProps={{ title: translate('labels.close'), onPress: () => pass(async () => true) }}
  >
    <ContactUs color={AppColors.textPrimary} />
  </RegulatoryStepModal>
);
