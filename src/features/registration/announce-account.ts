import { selectIsLoggedIn } from '#/core/auth/selectors';
import { isSecret } from '#/core/errors/redaction';
import { AppEventsList, eventManager } from '#/core/events/event-manager';
import { getLogger } from '#/core/logger/logger';
import { MMKVEncryptedStorage } from '#/core/storage/stores';
import { getState } from '#/core/store/store';

interface NewAccount {
  /** As it was sent; secrets go no further than here. */
  formData: Record<string, unknown>;
  ecrExternalId: string;
  email: string;
}

/** Once for each new account, whether or not its player is still there. */
export function announceAccount({ formData, ecrExternalId, email }: NewAccount): void {
  eventManager.emit(AppEventsList.afterRegistration, { formData: withoutSecrets(formData), ecrExternalId });
  // The next login is that of the new player, unless somebody else is in by now.
  if (!selectIsLoggedIn(getState())) rememberEmail(email);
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
