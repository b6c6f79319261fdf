import { type ProfileChanges, profileApi } from '#/api/back-office/profile';
import { settle } from '#/api/pipeline/send-once';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { coreBackOfficeApi } from '#/core/requests/core-endpoints';
import type { UserProfile } from '#/core/requests/records';
import { getStore } from '#/core/store/store';
import { Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';
import { isPlainRecord } from '#/core/utils/objects';

/**
 * Tells whether the player's profile says so now. A failure has been told by then. Changes that the profile keeps under
 * other names bring a test of their own, for when the answer is lost.
 */
export async function changeProfile(
  changes: ProfileChanges,
  isKept = (profile: UserProfile | undefined) => holds(profile, changes),
): Promise<boolean> {
  const { updateUserProfile } = profileApi.endpoints;
  const answer = await getStore().dispatch(updateUserProfile.initiate(changes, { track: false }));
  const outcome = await settle(answer, async () => isKept(await getProfileAfresh()));
  if (outcome === 'done') return true;
  getLogger().error(new AppError('Could not update the profile', 'UpdateUserProfileError', answer.error));
  if (outcome === 'failed') Toast.error({ message: translate('snackbar.error') });
  return false;
}

export async function getProfileAfresh(): Promise<UserProfile | undefined> {
  const { userProfile } = coreBackOfficeApi.endpoints;
  const { data } = await getStore().dispatch(
    userProfile.initiate(undefined, { forceRefetch: true, subscribe: false }),
  );
  return data;
}

function holds(profile: UserProfile | undefined, changes: ProfileChanges): boolean {
  const held: Record<string, unknown> = { ...profile };
  return Object.entries(changes).every(([name, value]) => isSame(held[name], value));
}

const isSame = (held: unknown, wanted: unknown): boolean =>
  isPlainRecord(wanted)
    ? isPlainRecord(held) && Object.entries(wanted).every(([name, value]) => isSame(held[name], value))
    : String(held ?? '') === String(wanted ?? '');
