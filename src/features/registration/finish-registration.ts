import { addInitialRedirect, setInitialRedirect } from '#/core/app-slice/slice';
import { AppError } from '#/core/errors/app-error';
import { isSecret } from '#/core/errors/redaction';
import { AppEventsList, eventManager } from '#/core/events/event-manager';
import { getLogger } from '#/core/logger/logger';
import type { NavigationTarget } from '#/core/navigation/routes';
import { selectIsPostRegisterModalEnabled } from '#/core/remote-config/selectors';
import { MMKVEncryptedStorage } from '#/core/storage/stores';
import { getState, getStore } from '#/core/store/store';
import { Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';

export interface NewAccount {
  /** As it was sent; secrets go no further than here. */
  formData: Record<string, unknown>;
  ecrExternalId: string;
  email: string;
  /** Screens for the new player before the one for the first deposit. */
  redirects?: readonly NavigationTarget[];
  /** False, or an error, when the player could not be logged in. */
  logIn: () => boolean | Promise<boolean>;
}

/**
 * What every way to join does once the account exists. The login closes the registration and opens the queued
 * screens; without it the player is told that the account is there, and the result is false.
 */
export async function finishRegistration({
  formData,
  ecrExternalId,
  email,
  redirects = [],
  logIn,
}: NewAccount): Promise<boolean> {
  const { dispatch } = getStore();
  eventManager.emit(AppEventsList.afterRegistration, { formData: withoutSecrets(formData), ecrExternalId });
  for (const redirect of redirects) dispatch(addInitialRedirect(redirect));
  if (selectIsPostRegisterModalEnabled(getState())) {
    dispatch(addInitialRedirect({ screen: 'PostRegisterModal' }));
  }
  rememberEmail(email);

  const isLoggedIn = await attempt(logIn);
  if (!isLoggedIn) {
    dispatch(setInitialRedirect(null));
    Toast.info({ message: translate('errors.registrationCompletedWithErrorsLogin'), duration: -1 });
  }
  return isLoggedIn;
}

const PARTNER_CREDENTIALS = ['partnerID', 'labelID'];

const withoutSecrets = (formData: NewAccount['formData']) =>
  Object.fromEntries(
    Object.entries(formData).filter(([name]) => !isSecret.key(name) && !PARTNER_CREDENTIALS.includes(name)),
  );

/** For the login form; the account is there whether or not the phone can keep it. */
function rememberEmail(email: string): void {
  try {
    MMKVEncryptedStorage.set('email', email);
  } catch (failure) {
    getLogger().warn('Could not remember the e-mail of a new player', { failure });
  }
}

async function attempt(logIn: NewAccount['logIn']): Promise<boolean> {
  try {
    return await logIn();
  } catch (failure) {
    getLogger().error(new AppError('Login after registration failed', 'FinishRegistration', failure));
    return false;
  }
}
