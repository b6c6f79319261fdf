import type { CashierRequest } from '#/features/cashier/entry';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      BriteCashierModal: Pick<CashierRequest, 'method' | 'bonus'> | undefined;
      BriteQuickDepositModal: undefined;
      BriteModal: undefined;
      BriteExternalProviderModal: undefined;
      BritePostLoginModal: undefined;
      BritePostLoginProtectedModal: undefined;
      BriteReceiptModal: undefined;
      QuickDepositReceiptModal: undefined;
      BriteMissingInfoModal: undefined;
    }
  }
}
