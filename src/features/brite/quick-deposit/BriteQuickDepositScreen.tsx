/*
 * Puts the amount selector, in its quick deposit variant, and a cancel button into the sheet over
 * the game. The availability check wraps the component once, on load, so the screen stays the same
 * component from render to render.
 */
import { useNavigation } from '#/core/navigation/use-navigation';
import { translate } from '#/core/translation/i18n';
import { withCashierAvailabilityCheck } from '#/features/cashier/entry';
import { Button } from '#/ui/buttons/Button';
import { scale } from '#/ui/theme/sizes';
import { BriteAmountSelector } from '../amounts/BriteAmountSelector';
import { BriteAmountSelectorEnum, BriteAmountSelectorSkeletonEnum } from '../amounts/variants';
import { PaymentSheet } from './PaymentSheet';

/** The buttons: who types an amount needs to see only that. */
const BUTTONS_HEIGHT = scale(155);

function QuickDeposit() {
  // Cancel goes back just as a touch beside the sheet does, so both leave the same way.
  const { goBack } = useNavigation();
  return (
    <PaymentSheet testID="BriteQuickDeposit-root" hiddenByKeyboard={BUTTONS_HEIGHT}>
      <BriteAmountSelector
        variant={BriteAmountSelectorEnum.QuickDeposit}
        skeletonVariant={BriteAmountSelectorSkeletonEnum.QuickDeposit}
        actionBtnTitle={translate('labels.continue')}
      />
      <Button color="secondary" title={translate('labels.cancel')} onPress={goBack} />
    </PaymentSheet>
  );
}

/** Tops up without leaving the game. */
export const BriteQuickDepositScreen = withCashierAvailabilityCheck(QuickDeposit);
