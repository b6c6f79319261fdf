import type { AccountRoutes } from '#/core/navigation/routes';
import { lazyScreen } from '#/ui/navigation/lazy-screen';
import type { StackScreens } from '#/ui/navigation/ScreenStack';

const title = 'account.gamblingPause';

/** The screens that the account stack declares for breaks from gambling. */
export const accountStackSettingsGamblingPausesGroup = {
  GamblingPausesInfoModal: {
    title,
    screen: lazyScreen(async () => (await import('./GamblingPausesInfoScreen')).GamblingPausesInfoScreen),
  },
  GamblingPauseTypesModal: {
    title,
    screen: lazyScreen(async () => (await import('./GamblingPauseTypesScreen')).GamblingPauseTypesScreen),
  },
  GamblingPausePeriodsModal: {
    title,
    screen: lazyScreen(async () => (await import('./GamblingPausePeriodsScreen')).GamblingPausePeriodsScreen),
  },
  GamblingPauseConfirmationModal: {
    title,
    screen: lazyScreen(
      async () => (await import('./GamblingPauseConfirmationScreen')).GamblingPauseConfirmationScreen,
    ),
  },
} satisfies Partial<StackScreens<AccountRoutes>>;
