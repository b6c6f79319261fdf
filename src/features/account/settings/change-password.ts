import { profileApi } from '#/api/back-office/profile';
import { verificationApi } from '#/api/back-office/verification';
import { rememberLogin } from '#/api/pipeline/login';
import { isOutcomeUnknown, settle } from '#/api/pipeline/send-once';
import { selectUserProfile } from '#/core/player/selectors';
import type { ApiErrorResult } from '#/core/requests/caches';
import { getState, getStore } from '#/core/store/store';
import { Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';

interface Passwords {
  oldPassword: string;
  newPassword: string;
}

/**
 * Tells what has become of the change; unless it is done, the player has been told too. While the last try with the same
 * new password is in doubt, it is found out first whether that holds: the old one would then be refused as wrong.
 */
export async function changePassword(
  passwords: Passwords,
  isInDoubt = false,
): Promise<'done' | 'refused' | 'failed' | 'unknown'> {
  const isSameLogin = rememberLogin();
  const tellOfFailure = () => {
    if (isSameLogin()) Toast.error({ title: translate('errors.somethingWentWrong') });
  };
  const isHeld = isInDoubt ? await checkPassword(passwords.newPassword) : false;
  if (isHeld) return 'done';
  if (isHeld === undefined) {
    tellOfFailure();
    return 'unknown';
  }
  const { updatePassword } = profileApi.endpoints;
  const answer = await getStore().dispatch(updatePassword.initiate(passwords, { track: false }));
  const outcome = await settle(answer, async () => (await checkPassword(passwords.newPassword)) === true);
  if (outcome !== 'failed') return outcome;
  tellOfFailure();
  // The back office may even be at it still.
  return isOutcomeUnknown(answer.error as ApiErrorResult) ? 'unknown' : 'failed';
}

/** Whether that is the player's password; nothing when that cannot be found out. */
async function checkPassword(password: string): Promise<boolean | undefined> {
  const ecrExternalId = selectUserProfile(getState())?.ecrExternalID;
  if (!ecrExternalId) return undefined;
  const { verifyPassword } = verificationApi.endpoints;
  const { error } = await getStore().dispatch(
    verifyPassword.initiate({ ecrExternalId, password }, { track: false }),
  );
  if (!error) return true;
  return (error as ApiErrorResult).isRefused ? false : undefined;
}
