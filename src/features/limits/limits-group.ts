import type { AccountRoutes } from '#/core/navigation/routes';
import { lazyScreen } from '#/ui/navigation/lazy-screen';
import type { StackScreens } from '#/ui/navigation/ScreenStack';

const title = 'account.gamblingSettings';

/** The screens that the account stack declares for limits. */
export const accountStackSettingsGamblingLimitsGroup = {
  GamblingLimitsInitialModal: {
    title,
    screen: lazyScreen(
      async () => (await import('./list/GamblingLimitsInitialScreen')).GamblingLimitsInitialScreen,
    ),
  },
  GamblingLimitTypesModal: {
    title,
    screen: lazyScreen(
      async () => (await import('./change/GamblingLimitTypesScreen')).GamblingLimitTypesScreen,
    ),
  },
  GamblingLimitPeriodsModal: {
    title,
    screen: lazyScreen(
      async () => (await import('./change/GamblingLimitPeriodsScreen')).GamblingLimitPeriodsScreen,
    ),
  },
  GamblingLimitAmountsModal: {
    title,
    screen: lazyScreen(
      async () => (await import('./change/GamblingLimitAmountsScreen')).GamblingLimitAmountsScreen,
    ),
  },
  GamblingLimitConfirmationModal: {
    title,
    screen: lazyScreen(
      async () => (await import('./change/GamblingLimitConfirmationScreen')).GamblingLimitConfirmationScreen,
    ),
  },
  GamblingUpdateExistingLimitModal: {
    title,
    screen: lazyScreen(
      async () =>
        (await import('./change/GamblingUpdateExistingLimitScreen')).GamblingUpdateExistingLimitScreen,
    ),
  },
} satisfies Partial<StackScreens<AccountRoutes>>;
