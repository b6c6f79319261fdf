import { selectInitialRedirect, selectIsGameRunning } from '#/core/app-slice/selectors';
import { dutiesFound, setInitialRedirect } from '#/core/app-slice/slice';
import { selectIsLoggedIn } from '#/core/auth/selectors';
import { AppError } from '#/core/errors/app-error';
import { EventBusEvents, eventBus } from '#/core/events/event-bus';
import { selectAppLanguageSwitcherSetting } from '#/core/localisation/selectors';
import { getLogger } from '#/core/logger/logger';
import { selectOwesRegulator } from '#/core/navigation/duties';
import { isModalOpen, whenClosed } from '#/core/navigation/open-modals';
import { whenNoPaymentIsOpen } from '#/core/navigation/open-payments';
import { ROOT_ROUTE, RootNavigation } from '#/core/navigation/root-navigation';
import { START_ORDER, type StartDuty, type StartOffer } from '#/core/navigation/start-order';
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
import { getState, getStore } from '#/core/store/store';
import { afterInteractions, sleep } from '#/core/utils/timing';
import { areDetailsDue } from '#/features/confirm-details/entry';
import { isDuty, isDutyOpen } from './duty-guard';
import { type Prompt, prompt, whileReady } from './prompts';

/** A quick way back in for a player who has logged in on this phone before. */
export const handleShowLoginModal = offer('BottomSheetLoginModal', () => {
  const isRemembered = Boolean(MMKVEncryptedStorage.getString('email'));
  return !selectIsLoggedIn(getState()) && !isBriteAuthFlow() && isRemembered;
});

/** A player who came through the bank still owes an e-mail address. */
export async function handleBriteMissingDetailsRedirection(): Promise<true> {
  if (owesEmailAddress()) {
    const playerId = selectUserProfile(getState())?.ecrExternalID ?? '';
    service('tracking')?.dispatchTrackingMissingProfileInfo({ playerId });
  }
  return offerMissingDetails();
}

function owesEmailAddress(): boolean {
  if (!selectIsLoggedIn(getState()) || !isBriteAuthFlow()) return false;
  return !validatePayAndPlayUserEmail(selectUserProfile(getState())?.emailId ?? '');
}

const offerMissingDetails = offer('BriteMissingInfoModal', owesEmailAddress);

export const handleShowLanguageSwitcher = offer('BottomSheetLanguageSelectionModal', () => {
  const state = getState();
  return (
    !selectIsLoggedIn(state) && selectMultiLanguageSupport(state) && selectAppLanguageSwitcherSetting(state)
  );
});

export const offers: Record<StartOffer, () => Promise<unknown>> = {
  language: handleShowLanguageSwitcher,
  login: handleShowLoginModal,
  missingDetails: handleBriteMissingDetailsRedirection,
};

/** Opens the route where it is due, once the start's animations are over. The steps after it go on in any case. */
function offer(screen: Prompt, isDue: () => boolean): () => Promise<true> {
  return async () => {
    try {
      if (isDue()) {
        await whileReady(async () => {
          await new Promise<void>((resolve) => afterInteractions(resolve));
          await startPromptsAllowed();
        });
        // Whoever has opened something meanwhile is interrupted only for what they have to do.
        if (isDue() && (isDuty({ name: screen }) || !isModalOpen())) await prompt(screen);
      }
    } catch (failure) {
      getLogger().error(new AppError(`Could not offer ${screen}`, 'NavigationError', failure));
    }
    return true;
  };
}

const isBriteAuthFlow = () => checkIsBriteAuthFlow(selectStaticAuthFlow(getState())).isBriteAuthFlow;

/** A back end that does not answer keeps nobody from their money for minutes. What it asks comes up later all the same. */
const LONGEST_DOUBT = 20_000;
/** Time for the duties that come before the regulator's to be found. */
const HEAD_START = 1000;

/**
 * First what the player has to do, one after the other, and then where they wanted to go. Whoever puts the regulator's
 * check off gets there later, but does not miss what else a start has to show.
 */
export async function handleInitialRedirections(): Promise<true> {
  askRegulatorAhead().catch(reportFailure('regulator'));
  for (const duty of START_ORDER.duties) {
    // For each anew: the player may have read the terms for longer than that when the next question is asked.
    limitDoubt();
    await DUTIES[duty]().catch(reportFailure(duty));
  }
  getStore().dispatch(dutiesFound());
  eventBus.emit(EventBusEvents.InitialRedirectionsCompleted);
  return true;
}

const limitDoubt = () =>
  whileReady(() => sleep(LONGEST_DOUBT)).then(() => isDutyOpen() || getStore().dispatch(dutiesFound()));

const reportFailure = (duty: StartDuty) => (failure: unknown) =>
  getLogger().error(new AppError(`Could not ask for ${duty}`, 'NavigationError', failure));

/** The regulator's steps do not wait for a question before them that hangs. What that asks opens above them later. */
async function askRegulatorAhead(): Promise<void> {
  await whileReady(() =>
    Promise.all([service('playerObligations')?.hasPendingRegulatorySteps(), sleep(HEAD_START)]),
  );
  if (!selectOwesRegulator(getState()) || getState().app.areDutiesKnown || isDutyOpen()) return;
  await prompt('CustomFlowModal');
  limitDoubt();
}

const DUTIES: Record<StartDuty, () => Promise<unknown>> = {
  identity: proveIdentity,
  terms: acceptTerms,
  details: async () => areDetailsDue() && prompt('ConfirmDetailsModal'),
  regulator: () =>
    whileReady(
      () =>
        new Promise<void>((goOn, fail) => {
          answerRegulator(goOn).then(followStoredRedirect).then(goOn, fail);
        }),
    ),
};

async function proveIdentity(): Promise<void> {
  if (!selectVerificationMethod(getState())) return;
  const isVerified = await whileReady(() => service('playerObligations')?.getUserVerificationStatus());
  if (isVerified === false) await prompt('VerifyProfileModal');
}

async function acceptTerms(): Promise<void> {
  const isAccepted = await whileReady(() => service('playerObligations')?.getTncAcceptanceStatus());
  if (isAccepted === false) await prompt('TncAckModal');
}

async function answerRegulator(onPutOff: () => void): Promise<void> {
  const isAsked = await whileReady(() => service('playerObligations')?.hasPendingRegulatorySteps());
  // From here on the pending steps themselves hold the player back.
  getStore().dispatch(dutiesFound());
  // Steps known from before hold the player back also when the back end has not answered this time.
  if (!isAsked && !selectOwesRegulator(getState())) return;
  getLogger().debug('User has pending regulatory steps');
  await whileReady(whenNoPaymentIsOpen);
  await whileReady(() => service('regulatoryFlow')?.onInitiateFirstCustomFlowStep(onPutOff));
}

/** Whoever has opened something meanwhile is led there when they have closed it, and nobody out of a game. */
async function followStoredRedirect(): Promise<void> {
  const isLoggedIn = selectIsLoggedIn(getState());
  if (isLoggedIn) await whileReady(() => new Promise<void>((resolve) => whenClosed(resolve)));
  if (selectIsGameRunning(getState())) keepStoredPagesOnly();
  // What a visitor has just chosen waits for the login that is open.
  if (isLoggedIn || !isModalOpen()) await RootNavigation.initialRedirect();
}

/** A page opens above the game and leaves it running; it may be the only word of what became of a deposit. */
function keepStoredPagesOnly(): void {
  const stored = [selectInitialRedirect(getState()) ?? []].flat();
  const pages = stored.filter(({ screen }) => screen !== ROOT_ROUTE);
  getStore().dispatch(setInitialRedirect(pages.length ? pages : null));
}
