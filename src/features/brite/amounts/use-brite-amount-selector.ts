/*
 * Turns what is known of the player, the limits and the balances into one chosen amount, and gives
 * the screen handlers to change or pay it. Limits come first, since the suggested deposits and the
 * withdrawal preset are both worked out from the minimum. The preset for the current mode then
 * goes to useChosenAmount, and the amount that comes back is checked against the limits on each
 * render. The same amount goes to openBank or into withdraw, so what is shown is what is paid.
 */
import { useTotalBalance } from '#/api/player/use-balance';
import { CASHIER_MODE, type CashierMode } from '#/constants/payments';
import { selectIsLoggedIn } from '#/core/auth/selectors';
import { useCurrencySymbolByAuth } from '#/core/hooks/use-currency';
import { selectWithdrawalFeeConfig } from '#/core/remote-config/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { formatMoney } from '#/core/translation/currency';
import { translate } from '#/core/translation/i18n';
import { getNumber } from '#/core/utils/strings';
import { useOpenBank } from '../payment/use-open-bank';
import { useWithdrawal } from '../payment/use-withdrawal';
import { canIncrease, decreaseAmountHandler, findAmountError, increaseAmountHandler } from './rules';
import {
  useBriteLimits,
  useBritePredefinedDepositAmounts,
  useBritePredefinedWithdrawableAmounts,
  useGetLastDepositAmount,
} from './use-brite-amounts';
import { useChosenAmount } from './use-chosen-amount';
import { BriteAmountSelectorEnum, type BriteAmountSelectorVariant } from './variants';

export interface AmountSelection {
  /**
   * Reaches openBank only; a withdrawal ignores it.
   */
  bonusCode?: string;
  /** Of the deposit with which the player has just logged in. */
  transactionAmount?: number;
  method?: CashierMode;
  variant?: BriteAmountSelectorVariant;
}

/** The amount of a payment by bank, and what the player can do with it. */
export function useBriteAmountSelector({
  bonusCode,
  transactionAmount,
  method = CASHIER_MODE.DEPOSIT,
  variant = BriteAmountSelectorEnum.Default,
}: AmountSelection = {}) {
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const isDeposit = method === CASHIER_MODE.DEPOSIT;
  const currencySymbol = useCurrencySymbolByAuth();
  const [totalBalance] = useTotalBalance();
  const withdrawalFee = useAppSelector(selectWithdrawalFeeConfig);

  const { isLoading: areLimitsLoading, ...limits } = useBriteLimits();
  const { minTxnLimit } = limits;
  const previousDeposit = useGetLastDepositAmount(transactionAmount);
  const deposits = useBritePredefinedDepositAmounts({ minTxnLimit, previousDeposit });
  const { preselectedWithdrawableAmount, withdrawableAmount } =
    useBritePredefinedWithdrawableAmounts(minTxnLimit);

  // Both presets are computed whatever the mode, because hooks may not be called conditionally.
  const preset = isDeposit ? deposits.preselectedAmount : preselectedWithdrawableAmount;
  // For a visitor undefined is a final answer, for a logged-in player it means that the last
  // deposit is still waited for.
  const isPreviousDepositKnown = !isLoggedIn || previousDeposit !== undefined;
  const areDepositsLoading = deposits.isLoading || !isPreviousDepositKnown;
  const isAmountsConfigLoading = areLimitsLoading || (isDeposit && areDepositsLoading);
  // A withdrawal also needs the balance: without it the preset is worked out from 0, and
  // useChosenAmount would hold on to that figure.
  const isPresetKnown = !isAmountsConfigLoading && (isDeposit || withdrawableAmount !== undefined);
  const { amount, setAmount } = useChosenAmount(method, preset, isPresetKnown);
  const choice = { amount, mode: method, withdrawableAmount, ...limits };
  const error = findAmountError(choice);

  const isQuickDeposit = variant === BriteAmountSelectorEnum.QuickDeposit;
  const { openBank, isLoading: isDepositStarting } = useOpenBank({ isQuickDeposit });
  const { withdraw, isLoading: isWithdrawing } = useWithdrawal(amount);
  return {
    amount,
    errorText:
      error &&
      translate(error.key, {
        amount: formatMoney(error.limit, currencySymbol),
      }),
    isAmountsConfigLoading,
    isLoading: isDepositStarting || isWithdrawing,
    withdrawableAmount,
    withdrawalFee,
    availableAmounts: deposits.availableAmounts,
    currencySymbol,
    totalBalance,
    onAmountChange: (text: string) => setAmount(getNumber(text)),
    onAmountPress: setAmount,
    // A withdrawal of 100 with 130 to withdraw goes to 130, as the next step, 150, is more than
    // there is. At 130 canIncrease still holds, but the step gives 130 again.
    increaseHandler(current: number) {
      if (canIncrease(choice)) {
        setAmount(increaseAmountHandler({ amount: current, max: withdrawableAmount, isDeposit }));
      }
    },
    // From 25 no lower step is left, so the result is the minimum rounded up, 20 where no limit is
    // set.
    decreaseHandler: (current: number) => setAmount(decreaseAmountHandler(current, minTxnLimit)),
    onActionBtnPress: isDeposit ? () => openBank(amount, bonusCode) : withdraw,
  };
}
