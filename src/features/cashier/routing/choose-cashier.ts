import type { Bonus } from '#/api/platform-layer/bonus';
import { CASHIER_MODE, type CashierMode } from '#/constants/payments';
import type { NavigationTarget } from '#/core/navigation/routes';

export interface CashierRequest {
  method?: CashierMode;
  bonus?: Bonus;
  offerBonusSelectionModal?: boolean;
}

export interface CashierSituation {
  isAvailabilityKnown: boolean;
  isCashierDisabled: boolean;
  isDepositDisabled: boolean;
  /** The player pays through their bank. */
  isBriteAuthFlow: boolean;
  /** Nothing while they are fetched. */
  depositBonuses: readonly Bonus[] | undefined;
}

/** Where a request to deposit or withdraw leads; nothing while that is not known yet. */
export function chooseCashier(
  { method, bonus, offerBonusSelectionModal }: CashierRequest,
  {
    isAvailabilityKnown,
    isCashierDisabled,
    isDepositDisabled,
    isBriteAuthFlow,
    depositBonuses,
  }: CashierSituation,
): NavigationTarget | undefined {
  if (!isAvailabilityKnown) return undefined;
  const isWithdrawal = method === CASHIER_MODE.WITHDRAWAL;
  if (isCashierDisabled || (isDepositDisabled && !isWithdrawal)) return { screen: 'CashierUnavailableModal' };
  if (isBriteAuthFlow) return { screen: 'BriteCashierModal', params: { method, bonus } };
  if (offerBonusSelectionModal && !depositBonuses) return undefined;
  return {
    screen: 'OstrixCashierStack',
    params:
      offerBonusSelectionModal && depositBonuses?.length
        ? { screen: 'BonusSelectionModal', params: { bonus } }
        : { screen: 'OstrixCashierModal', params: { method, bonus } },
  };
}
