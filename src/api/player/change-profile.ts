import { type ProfileChanges, profileApi } from '#/api/back-office/profile';
import { settle } from '#/api/pipeline/send-once';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { coreBackOfficeApi } from '#/core/requests/core-endpoints';
import { getStore } from '#/core/store/store';
import { Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';

/** Tells whether the player's profile says so now. A failure has been told by then. */
export async function changeProfile(changes: ProfileChanges): Promise<boolean> {
  const { updateUserProfile } = profileApi.endpoints;
  const answer = await getStore().dispatch(updateUserProfile.initiate(changes, { track: false }));
  const outcome = await settle(answer, () => isInProfile(changes));
  if (outcome === 'done') return true;
  getLogger().error(new AppError('Could not update the profile', 'UpdateUserProfileError', answer.error));
  if (outcome === 'failed') Toast.error({ message: translate('snackbar.error') });
  return false;
}

async function isInProfile(changes: ProfileChanges): Promise<boolean> {
  const { userProfile } = coreBackOfficeApi.endpoints;
  const { data } = await getStore().dispatch(
    userProfile.initiate(undefined, { forceRefetch: true, subscribe: false }),
  );
  const profile: Record<string, unknown> = { ...data };
  return Object.entries(changes).every(([name, value]) => String(profile[name]) === String(value));
}
