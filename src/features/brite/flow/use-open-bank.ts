import { rememberLogin } from '#/api/pipeline/login';
import { selectIsLoggedIn } from '#/core/auth/selectors';
import { usePress } from '#/core/hooks/use-press';
import { isModalOpen } from '#/core/navigation/open-modals';
import { RootNavigation } from '#/core/navigation/root-navigation';
import type { NavigationTarget } from '#/core/navigation/routes';
import { useNavigation } from '#/core/navigation/use-navigation';
import { useAppSelector } from '#/core/store/hooks';
import { briteInitErrorHandler } from '../rules/init-error';
import { isSessionOpen } from '../rules/outcomes';
import { useBritePayAndPlayInit } from './use-brite-pay-and-play-init';

/** Leads on to the bank. Whoever has left or logged out meanwhile is not taken there. */
export function useOpenBank({ isQuickDeposit = false } = {}) {
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const depositFlow = isQuickDeposit ? 'quickDeposit' : 'deposit';
  const initiatePnp = useBritePayAndPlayInit();
  const { isFocused } = useNavigation();

  /** With no amount the player only logs in. */
  const [openBank, isLoading] = usePress(async (amount?: number, bonusCode?: string) => {
    const isSameLogin = rememberLogin();
    const session = await initiatePnp(amount, bonusCode).catch((failure) => failure);
    if (!isSameLogin() || !isFocused()) return;
    if (!isSessionOpen(session)) {
      briteInitErrorHandler(session);
      return;
    }
    giveWayTo({
      screen: 'BriteModal',
      params: {
        flow: isLoggedIn ? depositFlow : amount ? 'loginWithDeposit' : 'login',
        session,
        retryParams: { amount, bonusCode },
      },
    });
  });
  return { openBank, isLoading };
}

/** Takes the place of a modal; what stands among the tabs stays where it is. */
export const giveWayTo = (target: NavigationTarget) =>
  isModalOpen() ? RootNavigation.replace(target) : RootNavigation.open(target);
