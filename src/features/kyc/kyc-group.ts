import type { AccountRoutes } from '#/core/navigation/routes';
import { lazyScreen } from '#/ui/navigation/lazy-screen';
import type { StackScreens } from '#/ui/navigation/ScreenStack';
import { findCategory } from './vocabulary';

const title = 'account.identityVerification';

/** The screens that the account stack declares for documents. */
export const accountStackKYCGroup = {
  KYCVerificationModal: {
    title,
    screen: lazyScreen(async () => (await import('./overview/VerificationScreen')).VerificationScreen),
  },
  KYCUploadingModal: {
    title: (params) => findCategory(params?.method)?.titleKey ?? title,
    screen: lazyScreen(async () => (await import('./upload/KYCUploadingScreen')).KYCUploadingScreen),
  },
} satisfies Partial<StackScreens<AccountRoutes>>;
