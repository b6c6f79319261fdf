import type { Bonus } from '#/api/platform-layer/bonus';
import type { InnerRoute } from '#/core/navigation/routes';
import type { ExternalProviderParams } from './external-provider/CashierExternalProviderScreen';
import type { OstrixCashierProps } from './operator/OstrixCashier';
import type { CashierRequest } from './routing/choose-cashier';

export interface OstrixCashierRoutes {
  BonusSelectionModal: { bonus?: Bonus } | undefined;
  OstrixCashierModal: OstrixCashierProps | undefined;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** Leads to the cashier that is right for the player. */
      CashierRouterModal: CashierRequest | undefined;
      CashierUnavailableModal: undefined;
      OstrixCashierStack: InnerRoute<OstrixCashierRoutes> | undefined;
      QuickDepositModal: undefined;
      CashierExternalProviderModal: ExternalProviderParams;
      PendingTransactionModal: undefined;
    }
  }
}
