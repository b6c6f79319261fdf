import { profileApi } from '#/api/back-office/profile';
import { verificationApi } from '#/api/back-office/verification';
import { isOutcomeUnknown } from '#/api/pipeline/send-once';
import { selectUserProfile } from '#/core/player/selectors';
import type { ApiErrorResult } from '#/core/requests/caches';
import { getState, getStore } from '#/core/store/store';
import { Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';

interface Passwords {
  oldPassword: string;
  newPassword: string;
}

/** True once the new password holds; otherwise the player has been told why not. */
export async function changePassword(passwords: Passwords): Promise<boolean> {
  const { updatePassword } = profileApi.endpoints;
  const { error } = await getStore().dispatch(updatePassword.initiate(passwords, { track: false }));
  if (!error) return true;
  if (!isOutcomeUnknown(error as ApiErrorResult)) return false;

  const hasChanged = await checkPassword(passwords.newPassword);
  if (!hasChanged) Toast.error({ title: translate('errors.somethingWentWrong') });
  return hasChanged;
}

/** Which password holds after a change whose answer never came. */
async function checkPassword(password: string): Promise<boolean> {
  const ecrExternalId = selectUserProfile(getState())?.ecrExternalID;
  if (!ecrExternalId) return false;
  const { verifyPassword } = verificationApi.endpoints;
  const { error } = await getStore().dispatch(
    verifyPassword.initiate({ ecrExternalId, password }, { track: false }),
  );
  return !error;
}
