import { profileApi } from '#/api/back-office/profile';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { selectUserProfile } from '#/core/player/selectors';
import { getState, getStore } from '#/core/store/store';

/** Records that the player has just confirmed their details. Nobody waits for it in vain: it never fails. */
export async function updatePlayerDetailsAcknowledgement(): Promise<void> {
  const ecrExternalID = selectUserProfile(getState())?.ecrExternalID;
  if (!ecrExternalID) {
    getLogger().warn('Attempted to update player details while ecrExternalID is not defined');
    return;
  }
  const { initiate } = profileApi.endpoints.updatePlayerDetailsAcknowledgement;
  const { error } = await getStore().dispatch(initiate({ ecrExternalID }, { track: false }));
  if (error) {
    getLogger().error(
      new AppError(
        'Could not update player details acknowledgement',
        'updatePlayerDetailsAcknowledgement',
        error,
      ),
    );
  }
}
