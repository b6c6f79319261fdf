import { profileApi } from '#/api/back-office/profile';
import { PS_RESPONSE_STATUS } from '#/constants/bonuses';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { selectUserProfile } from '#/core/player/selectors';
import { getState, getStore } from '#/core/store/store';

/** Records that the player has just confirmed their details, and tells whether the back office has taken it. */
export async function updatePlayerDetailsAcknowledgement(
  ecrExternalID = selectUserProfile(getState())?.ecrExternalID,
): Promise<boolean> {
  if (!ecrExternalID) {
    getLogger().warn('Attempted to update player details while ecrExternalID is not defined');
    return false;
  }
  const { initiate } = profileApi.endpoints.updatePlayerDetailsAcknowledgement;
  const { data, error } = await getStore().dispatch(initiate({ ecrExternalID }, { track: false }));
  if (error) {
    getLogger().error(
      new AppError(
        'Could not update player details acknowledgement',
        'updatePlayerDetailsAcknowledgement',
        error,
      ),
    );
  }
  return data?.status === PS_RESPONSE_STATUS.SUCCESS;
}
