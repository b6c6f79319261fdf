import { registrationApi } from '#/api/back-office/registration';
import { isOutcomeUnknown } from '#/api/pipeline/send-once';
import type { TranslationKey } from '#/constants/translation-keys';
import type { AuthData } from '#/core/auth/types';
import type { ApiErrorResult } from '#/core/requests/caches';
import { getStore } from '#/core/store/store';
import { Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';
import { voidFn } from '#/core/utils/timing';
import { type LoginAttempt, userInstance } from '#/features/auth/entry';
import { finishRegistration, type NewAccount } from './finish-registration';

export interface Registration extends Pick<NewAccount, 'formData' | 'email' | 'redirects'> {
  password: string;
}

export interface OpenedAccount {
  ecrExternalId: string;
  /** Where the answer brings no login along, the new password does. */
  authData?: AuthData;
}

/** Without a member the player has left meanwhile, and nothing more is to happen. */
export interface Outcome {
  /** The account is there: lets its player in. False when they have to log in themselves. */
  enter?: () => Promise<boolean>;
  /** Why there is none, or none yet. */
  reason?: TranslationKey;
}

const OUTCOME_UNKNOWN = 'registration.outcomeUnknown';

/**
 * Opens the account that a form asks for, and never a second one: the account of a lost answer is looked for before
 * anything is sent again. Lives as long as the form.
 */
export function createAccountOpener() {
  /** Sent, but nobody knows what came of it. */
  let unsettled: Registration | undefined;

  /** Nothing when there is no account after all. */
  async function settle(sent: Registration, attempt: LoginAttempt): Promise<Outcome | undefined> {
    const ecrExternalId = await findAccount(sent.email);
    if (attempt.isOver()) return {};
    unsettled = ecrExternalId === undefined ? sent : undefined;
    if (ecrExternalId === undefined) return { reason: OUTCOME_UNKNOWN };
    return ecrExternalId ? { enter: () => enter(sent, { ecrExternalId }, attempt) } : undefined;
  }

  return {
    /** What came of an earlier press. Nothing when the form is to be sent. */
    resume: async (attempt: LoginAttempt) => unsettled && settle(unsettled, attempt),

    /** Fails with the refusal. */
    async openOnce(
      registration: Registration,
      attempt: LoginAttempt,
      send: () => Promise<OpenedAccount>,
    ): Promise<Outcome> {
      try {
        const account = await send();
        return attempt.isOver() ? {} : { enter: () => enter(registration, account, attempt) };
      } catch (failure) {
        if (attempt.isOver()) return {};
        if (isOutcomeUnknown(failure as Partial<ApiErrorResult>)) {
          return (await settle(registration, attempt)) ?? { reason: 'errors.errorOccurredTryAgain' };
        }
        const claimed = await claim(registration, attempt);
        if (claimed) return claimed;
        throw failure;
      }
    },
  };
}

/** The id of the account that the e-mail address has; null when it has none, nothing when nobody answers. */
async function findAccount(emailID: string): Promise<string | null | undefined> {
  const { findAccount: question } = registrationApi.endpoints;
  const { data } = await getStore().dispatch(question.initiate({ emailID }, { track: false }));
  return data && (data.externalId || null);
}

const logIn = async ({ email, password }: Registration, attempt: LoginAttempt): Promise<boolean> =>
  (await userInstance().login({ creds: { email, password }, skipToastErrMsg: true, attempt })).isSuccess;

const enter = (
  registration: Registration,
  { ecrExternalId, authData }: OpenedAccount,
  attempt: LoginAttempt,
) =>
  finishRegistration({
    ...registration,
    ecrExternalId,
    logIn() {
      if (!authData) return logIn(registration, attempt);
      userInstance().loginHandler({ attempt, authData });
      return true;
    },
  });

/**
 * When a connection breaks, the phone's network layer may send a request once more by itself. That one is refused for
 * the sake of the account which the first has opened: whoever gets in with the new password is its player.
 */
async function claim(registration: Registration, attempt: LoginAttempt): Promise<Outcome | undefined> {
  const ecrExternalId = await findAccount(registration.email);
  if (attempt.isOver()) return {};
  if (!ecrExternalId || !(await logIn(registration, attempt))) return attempt.isOver() ? {} : undefined;
  return { enter: () => finishRegistration({ ...registration, ecrExternalId, logIn: () => true }) };
}

export function explainLostAnswer(reason: TranslationKey): void {
  const untilClosed = reason === OUTCOME_UNKNOWN && { duration: -1, onClose: voidFn };
  Toast.error({ title: translate('errors.networkError'), message: translate(reason), ...untilClosed });
}
