import type { CashoutAnswer } from '#/api/back-office/cashier';
import type { BriteTxnType, WithdrawalFee } from '#/constants/payments';
import type { ApiErrorResult } from '#/core/requests/caches';
import type { CashierRequest } from '#/features/cashier/entry';
import type { BriteTransactionDetails } from './rules/types';

/** How the login's transaction went. */
interface PostLoginParams {
  txnStatus?: BriteTxnType;
  /** In currency units; exactly 0 for a login without deposit. */
  transactionAmount?: number;
}

type ReceiptParams =
  | { isDeposit?: true; txnDetails: BriteTransactionDetails }
  /** The answer may be a failure, or nothing when no request was sent. */
  | { isDeposit: false; txnDetails?: CashoutAnswer | ApiErrorResult; withdrawalFee?: WithdrawalFee };

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      BriteCashierModal: Pick<CashierRequest, 'method' | 'bonus'> | undefined;
      BriteQuickDepositModal: undefined;
      BriteModal: undefined;
      /** A page of the player's own bank. */
      BriteExternalProviderModal: { source: { uri: string } };
      BritePostLoginModal: PostLoginParams;
      BritePostLoginProtectedModal: PostLoginParams;
      BriteReceiptModal: ReceiptParams;
      QuickDepositReceiptModal: { txnDetails: BriteTransactionDetails };
      BriteMissingInfoModal: undefined;
    }
  }
}
