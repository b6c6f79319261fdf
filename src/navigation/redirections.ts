import { selectIsLoggedIn } from '#/core/auth/selectors';
import { AppError } from '#/core/errors/app-error';
import { EventBusEvents, eventBus } from '#/core/events/event-bus';
import { selectAppLanguageSwitcherSetting } from '#/core/localisation/selectors';
import { getLogger } from '#/core/logger/logger';
import { navigateTo, RootNavigation } from '#/core/navigation/root-navigation';
import { startPromptsAllowed } from '#/core/navigation/start-prompts';
import { selectUserProfile } from '#/core/player/selectors';
import { checkIsBriteAuthFlow, validatePayAndPlayUserEmail } from '#/core/remote-config/brite-auth-flow';
import {
  selectMultiLanguageSupport,
  selectStaticAuthFlow,
  selectVerificationMethod,
} from '#/core/remote-config/selectors';
import { service } from '#/core/services';
import { MMKVEncryptedStorage } from '#/core/storage/stores';
import { getState } from '#/core/store/store';
import { afterInteractions } from '#/core/utils/timing';
import { MODAL_ROUTES } from './modal-routes';

/** A quick way back in for a player who has logged in on this phone before. */
export const handleShowLoginModal = offer('BottomSheetLoginModal', () => {
  const isRemembered = Boolean(MMKVEncryptedStorage.getString('email'));
  return !selectIsLoggedIn(getState()) && !isBriteAuthFlow() && isRemembered;
});

/** A player who came through the bank still owes an e-mail address. */
export const handleBriteMissingDetailsRedirection = offer('BriteMissingInfoModal', () => {
  if (!selectIsLoggedIn(getState()) || !isBriteAuthFlow()) return false;
  const profile = selectUserProfile(getState());
  if (validatePayAndPlayUserEmail(profile?.emailId ?? '')) return false;
  service('tracking')?.dispatchTrackingMissingProfileInfo({ playerId: profile?.ecrExternalID ?? '' });
  return true;
});

export const handleShowLanguageSwitcher = offer('BottomSheetLanguageSelectionModal', () => {
  const state = getState();
  return (
    !selectIsLoggedIn(state) && selectMultiLanguageSupport(state) && selectAppLanguageSwitcherSetting(state)
  );
});

type Prompt =
  | 'BottomSheetLanguageSelectionModal'
  | 'BottomSheetLoginModal'
  | 'BriteMissingInfoModal'
  | 'TncAckModal'
  | 'VerifyProfileModal';

/** Opens the route where it is due, once the start's animations are over. The steps after it go on in any case. */
function offer(screen: Prompt, isDue: () => boolean): () => Promise<true> {
  return async () => {
    try {
      if (isDue()) {
        await new Promise<void>((resolve) => afterInteractions(resolve));
        await startPromptsAllowed();
        await prompt(screen);
      }
    } catch (failure) {
      getLogger().error(new AppError(`Could not offer ${screen}`, 'NavigationError', failure));
    }
    return true;
  };
}

/** Nobody asked for these: one whose screen is not there yet is left out. */
async function prompt(screen: Prompt): Promise<void> {
  if (MODAL_ROUTES[screen].screen) await navigateTo({ screen });
}

const isBriteAuthFlow = () => checkIsBriteAuthFlow(selectStaticAuthFlow(getState())).isBriteAuthFlow;

export async function handleInitialRedirections(): Promise<true> {
  await handleBasicInitialRedirections();
  await handleTncRedirection();
  eventBus.emit(EventBusEvents.InitialRedirectionsCompleted);
  return true;
}

/** What is stored waits for a player who has yet to prove who they are. */
async function handleBasicInitialRedirections(): Promise<void> {
  const obligations = service('playerObligations');
  // Steps whose screens are not there yet hold nobody up.
  const regulatoryFlow = service('regulatoryFlow');
  if (selectVerificationMethod(getState()) && (await obligations?.getUserVerificationStatus()) === false) {
    await prompt('VerifyProfileModal');
  } else if ((await obligations?.hasPendingRegulatorySteps()) && regulatoryFlow) {
    getLogger().debug('User has pending regulatory steps');
    regulatoryFlow.onInitiateFirstCustomFlowStep();
  } else {
    await RootNavigation.initialRedirect();
  }
}

async function handleTncRedirection(): Promise<void> {
  const isAccepted = await service('playerObligations')?.getTncAcceptanceStatus();
  if (isAccepted === false) await prompt('TncAckModal');
}
