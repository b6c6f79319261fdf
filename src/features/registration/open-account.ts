import { computed } from '@preact/signals-core';
import { registrationApi } from '#/api/back-office/registration';
import { isOutcomeUnknown } from '#/api/pipeline/send-once';
import type { TranslationKey } from '#/constants/translation-keys';
import { addInitialRedirect, setInitialRedirect } from '#/core/app-slice/slice';
import { selectIsLoggedIn } from '#/core/auth/selectors';
import type { AuthData } from '#/core/auth/types';
import { AppError } from '#/core/errors/app-error';
import { noteFreeEmail, wasEmailFree } from '#/core/forms/remote-checks';
import { getLogger } from '#/core/logger/logger';
import { runMachine } from '#/core/machines/run-machine';
import { isModalOpen } from '#/core/navigation/open-modals';
import { rememberPlace } from '#/core/navigation/root-navigation';
import type { NavigationTarget } from '#/core/navigation/routes';
import { selectIsPostRegisterModalEnabled } from '#/core/remote-config/selectors';
import type { ApiErrorResult } from '#/core/requests/caches';
import { getState, getStore } from '#/core/store/store';
import { Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';
import { sleep, voidFn } from '#/core/utils/timing';
import { type LoginAttempt, userInstance } from '#/features/auth/entry';
import { ACCOUNT_OPENING, type OpeningEvent } from './account-opening';
import { announceAccount } from './announce-account';

export interface OpenedAccount {
  ecrExternalId: string;
  /** Where the answer brings no login along, the new password does. */
  authData?: AuthData;
}

/** A form that is filled in and checked: exactly this is sent. */
export interface Registration {
  formData: Record<string, unknown>;
  email: string;
  password: string;
  /** Fails with the refusal. */
  send: () => Promise<OpenedAccount>;
  onRefused: (failure: unknown) => void;
  /** The answer is lost: nobody knows of an account yet, but another press may find it; or it is an older one. */
  onNoAnswer: (reason: TranslationKey) => void;
  /** The account is there, and its player about to get in. */
  onOpened?: () => void;
  onJoined?: () => void;
  /** Screens for the new player before the one for the first deposit. */
  redirects?: readonly NavigationTarget[];
}

/**
 * Checks the step whose button was pressed. Gives what is to be sent, or the way to the next step; nothing where
 * something has to be mended, which the step shows.
 */
type Check = (press: Press) => Promise<Registration | (() => void) | undefined>;

interface Press {
  attempt: LoginAttempt;
  /** The player still is at the step. */
  isHere: () => boolean;
}

interface Facts extends Press {
  check: Check;
  onRest: () => void;
  openNextStep: () => void;
  sent: Registration;
  /** For the new player. */
  screens: readonly NavigationTarget[];
  account: OpenedAccount;
  refusal: unknown;
}

const RESTS: readonly string[] = ['filling', 'unsure', 'outside', 'joined'];

export type AccountOpener = ReturnType<typeof createAccountOpener>;

/** Opens the account that a form asks for, as `ACCOUNT_OPENING` says. Lives as long as the form. */
export function createAccountOpener() {
  const { now, send } = runMachine(ACCOUNT_OPENING, {} as Facts, {
    check: (facts) =>
      answer(async () => {
        const checked = await facts.check(facts).catch(logFailure);
        if (!facts.isHere()) send('back');
        if (typeof checked === 'function') return ['stepDone', { openNextStep: checked }];
        return checked ? ['complete', { sent: checked, screens: getScreens(checked) }] : ['incomplete'];
      }),
    openNextStep: ({ openNextStep }) => openNextStep(),
    send: ({ sent }) =>
      answer(async () => {
        try {
          return ['opened', { account: await sent.send() }];
        } catch (refusal) {
          return isOutcomeUnknown(refusal as Partial<ApiErrorResult>) ? ['lost'] : ['refused', { refusal }];
        }
      }),
    lookUp: ({ sent }) =>
      answer(async () => {
        const ecrExternalId = await findNewAccount(sent.email);
        if (!ecrExternalId) return [ecrExternalId === undefined ? 'silent' : 'notFound'];
        return wasEmailFree(sent.email) ? ['found', { account: { ecrExternalId } }] : ['doubtful'];
      }),
    claim: ({ sent, attempt }) =>
      answer(async () => {
        const ecrExternalId = await findAccount(sent.email);
        const outcome = ecrExternalId && !attempt.isOver() ? await logIn(sent, attempt) : 'shutOut';
        if (!ecrExternalId || outcome === 'shutOut') return ['foreign'];
        if (outcome === 'codeAsked') return ['codeAsked'];
        return wasEmailFree(sent.email) ? ['claimed', { account: { ecrExternalId } }] : ['recognised'];
      }),
    prove: ({ sent, attempt }) =>
      answer(async () => {
        const { isSuccess, isCodeAsked, isUnanswered } = await tryPassword(sent, attempt);
        if (isSuccess) return ['recognised'];
        if (isCodeAsked) return ['codeAsked'];
        return [isUnanswered || attempt.isOver() ? 'silent' : 'foreign'];
      }),
    logIn({ sent, account: { ecrExternalId, authData }, attempt }) {
      sent.onOpened?.();
      // What came with the answer is good for one login.
      answer(async () => [
        authData ? logInWith(authData, attempt) : await logIn(sent, attempt),
        { account: { ecrExternalId } },
      ]);
    },
    announce: ({ sent, account }) => announceAccount({ ...sent, ...account }),
    welcome({ screens }) {
      for (const screen of screens) getStore().dispatch(addInitialRedirect(screen));
    },
    finish: ({ sent }) => sent.onJoined?.(),
    tellRefusal: ({ sent, refusal }) => sent.onRefused(refusal),
    tellTaken: ({ sent }) => sent.onNoAnswer(EMAIL_TAKEN),
    tellToTryAgain: ({ sent }) => sent.onNoAnswer('errors.errorOccurredTryAgain'),
    tellUnknown: ({ sent }) => sent.onNoAnswer(OUTCOME_UNKNOWN),
    tellReady() {
      // Whoever is in by now is somebody else, or knows.
      if (selectIsLoggedIn(getState())) return;
      Toast.info({ message: translate('errors.registrationCompletedWithErrorsLogin'), duration: -1 });
    },
  });

  /** Leaving shows when the next answer comes: until then it changes nothing. */
  async function answer(ask: () => Promise<[OpeningEvent, Partial<Facts>?]>): Promise<void> {
    const { attempt, onRest } = now.peek().facts;
    const [event, news] = await ask();
    if (attempt.isOver()) send('left');
    send(event, news);
    if (RESTS.includes(now.peek().state)) onRest();
  }

  const isBusy = computed(() => !RESTS.includes(now.value.state));
  return {
    /** Holds the buttons of all steps. */
    isBusy,
    turnBack: () => send('back'),
    /** A press is to find out, or to log in: what is wrong in the form must not keep the player from it. */
    isSent: computed(() => now.value.state === 'unsure' || now.value.state === 'outside'),
    /** By default a step is a screen. */
    async press(check: Check, isHere = rememberPlace()): Promise<void> {
      if (isBusy.peek() || now.peek().state === 'joined') return;
      await userInstance().attemptLogin(
        (attempt) => new Promise<void>((onRest) => send('pressed', { check, isHere, attempt, onRest })),
      );
    },
  };
}

function logFailure(failure: unknown): undefined {
  getLogger().error(new AppError('Cannot continue with registration', 'RegistrationError', failure));
}

/** The market's configuration says so, which a login fetches anew. */
const getScreens = ({ redirects = [] }: Registration): NavigationTarget[] =>
  selectIsPostRegisterModalEnabled(getState())
    ? [...redirects, { screen: 'PostRegisterModal' }]
    : [...redirects];

const OUTCOME_UNKNOWN = 'registration.outcomeUnknown';
const EMAIL_TAKEN = 'errors.emailExists';

/** The id of the account that the e-mail address has; null when it has none, nothing when nobody answers. */
async function findAccount(emailID: string): Promise<string | null | undefined> {
  const { findAccount: question } = registrationApi.endpoints;
  const { data } = await getStore().dispatch(question.initiate({ emailID }, { track: false }));
  return data && (data.externalId || null);
}

const IN_THE_MAKING = 3000;

/** Where the answer ran out of time, the back office may still be at work. */
async function findNewAccount(email: string): Promise<string | null | undefined> {
  const found = await findAccount(email);
  if (found !== null) return found;
  noteFreeEmail(email);
  await sleep(IN_THE_MAKING);
  return findAccount(email);
}

const tryPassword = ({ email, password }: Registration, attempt: LoginAttempt) =>
  userInstance().login({ creds: { email, password }, skipToastErrMsg: true, attempt });

async function logIn(sent: Registration, attempt: LoginAttempt) {
  const { isSuccess, isCodeAsked } = await tryPassword(sent, attempt);
  if (isSuccess) return 'entered';
  forgetWelcome();
  return isCodeAsked ? 'codeAsked' : 'shutOut';
}

function logInWith(authData: AuthData, attempt: LoginAttempt) {
  try {
    if (!attempt.isOver()) {
      userInstance().loginHandler({ attempt, authData });
      return 'entered';
    }
  } catch (failure) {
    getLogger().error(new AppError('Login after registration failed', 'FinishRegistration', failure));
  }
  forgetWelcome();
  return 'shutOut';
}

/** The screens for newcomers are not for whoever logs in next. */
const forgetWelcome = () => getStore().dispatch(setInitialRedirect(null));

/** Some answers come when the form has been closed. */
export const isFormOpen = () => isModalOpen('RegistrationModal');

export function explainLostAnswer(reason: TranslationKey): void {
  if (!isFormOpen()) return;
  const untilClosed = reason === OUTCOME_UNKNOWN && { duration: -1, onClose: voidFn };
  const title = translate(reason === EMAIL_TAKEN ? 'registration.errorHeader' : 'errors.networkError');
  Toast.error({ title, message: translate(reason), ...untilClosed });
}
