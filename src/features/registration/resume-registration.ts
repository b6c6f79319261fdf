import { Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';
import { voidFn } from '#/core/utils/timing';
import { userInstance } from '#/features/auth/entry';
import { finishRegistration, type NewAccount } from './finish-registration';
import { findAccount } from './lost-answer';

export interface SentRegistration extends Pick<NewAccount, 'formData' | 'email' | 'redirects'> {
  password: string;
}

/** For an account that was opened without being logged in: its player knows the password. */
export const enterNewAccount = (ecrExternalId: string, { password, ...account }: SentRegistration) =>
  finishRegistration({
    ...account,
    ecrExternalId,
    logIn: async () => {
      const creds = { email: account.email, password };
      return (await userInstance().login({ creds, skipToastErrMsg: true })).isSuccess;
    },
  });

/**
 * When a connection breaks, the phone's network layer may send a request once more by itself. That one is refused for
 * the sake of the account which the first has opened: whoever gets in with the new password is its player.
 */
export async function claimAccount({ password, ...account }: SentRegistration): Promise<boolean> {
  const id = await findAccount(account.email);
  if (!id) return false;
  const creds = { email: account.email, password };
  const { isSuccess } = await userInstance().login({ creds, skipToastErrMsg: true });
  return isSuccess && finishRegistration({ ...account, ecrExternalId: id, logIn: () => true });
}

/**
 * After a lost answer: goes on with the account if it is there. False when there is none, so that it can be sent again;
 * nothing while nobody knows, and then the player is told.
 */
export async function resumeRegistration(sent: SentRegistration): Promise<boolean | undefined> {
  const id = await findAccount(sent.email);
  if (id === null) return false;
  if (id) {
    await enterNewAccount(id, sent);
    return true;
  }
  const message = translate('registration.outcomeUnknown');
  Toast.error({ title: translate('errors.networkError'), message, duration: -1, onClose: voidFn });
  return undefined;
}
