import type { CashierRequest } from '#/features/cashier/entry';
import type { BriteModalParams } from './vocabulary/types';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      BriteCashierModal: Pick<CashierRequest, 'method' | 'bonus'> | undefined;
      BriteQuickDepositModal: undefined;
      BriteModal: BriteModalParams;
      /** A page of the player's own bank. */
      BriteExternalProviderModal: { source: { uri: string } };
      BritePostLoginModal: undefined;
      BritePostLoginProtectedModal: undefined;
      BriteReceiptModal: undefined;
      QuickDepositReceiptModal: undefined;
      BriteMissingInfoModal: undefined;
    }
  }
}
