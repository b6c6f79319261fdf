import { useNavigation } from '#/core/navigation/use-navigation';
import { translate } from '#/core/translation/i18n';
import { ContactUs } from '#/features/support/entry';
import { RegulatoryStepModal } from '#/ui/modals/RegulatoryStepModal';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';

/** Why the cashier is closed to the player, and whom to ask. */
export function CashierUnavailableScreen() {
  const { goBack } = useNavigation();
  return (
    <RegulatoryStepModal
      iconSrc="/icons/review.svg"
      headlineHtml={translate('generic.kycPendingReviewCashierBlocked')}
      headlineBaseStyles={headline}
      buttonProps={{ title: translate('labels.close'), onPress: goBack }}
    >
      <ContactUs color={AppColors.textPrimary} />
    </RegulatoryStepModal>
  );
}

const headline = { fontSize: scale(15), marginBottom: scale(15) };
