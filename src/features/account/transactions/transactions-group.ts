import type { AccountRoutes } from '#/core/navigation/routes';
import { lazyScreen } from '#/ui/navigation/lazy-screen';
import type { StackScreens } from '#/ui/navigation/ScreenStack';

export const accountStackTransactionsGroup = {
  TransactionsCategoriesModal: {
    title: 'account.transactionsMenu',
    screen: lazyScreen(
      async () => (await import('./TransactionCategoriesScreen')).TransactionCategoriesScreen,
    ),
  },
  PaymentTransactionDetailsModal: {
    title: 'account.transactionsMenu',
    screen: lazyScreen(
      async () => (await import('./PaymentTransactionDetailsScreen')).PaymentTransactionDetailsScreen,
    ),
  },
} satisfies Partial<StackScreens<AccountRoutes>>;
