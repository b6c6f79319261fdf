import { useSetScreenNameMutation, useUpdateEmailMutation } from '#/api/back-office/profile';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { isOwnEmail } from '#/core/player/own-contacts';
import { changeProfile } from './change-profile';
import { usePlayerId } from './query-options';

/** Tells whether the player has the address now. A failure has been told by then. */
export function useUpdateEmail() {
  const ecrExternalId = usePlayerId();
  const [updateEmail] = useUpdateEmailMutation();
  const [setScreenName] = useSetScreenNameMutation();

  return async (newEmailId: string): Promise<boolean> => {
    if (!ecrExternalId) return false;
    if (isOwnEmail(newEmailId)) return true;
    const { error } = await updateEmail({ newEmailId, ecrExternalId });
    if (error) return false;
    // The address is saved, whatever becomes of the name that follows it.
    const { error: failure } = await setScreenName({ screenName: newEmailId, ecrExternalId });
    if (failure) {
      getLogger().error(new AppError('Could not set the screen name', 'UpdateEmailError', failure));
    }
    return true;
  };
}

/** Tells whether the player has the number now. A failure has been told by then. */
export const updatePhoneNumber = (phoneNumber: string, callingCode: string): Promise<boolean> =>
  changeProfile({
    phoneNumber,
    mobileNumber: phoneNumber,
    phoneIsdCode: callingCode,
    mobileIsdCode: callingCode,
  });
