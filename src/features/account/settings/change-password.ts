import { profileApi } from '#/api/back-office/profile';
import { verificationApi } from '#/api/back-office/verification';
import { settle } from '#/api/pipeline/send-once';
import { selectUserProfile } from '#/core/player/selectors';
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
  const answer = await getStore().dispatch(updatePassword.initiate(passwords, { track: false }));
  const outcome = await settle(answer, () => checkPassword(passwords.newPassword));
  if (outcome === 'failed') Toast.error({ title: translate('errors.somethingWentWrong') });
  return outcome === 'done';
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
