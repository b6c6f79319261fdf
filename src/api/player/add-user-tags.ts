import { verificationApi } from '#/api/back-office/verification';
import { PS_RESPONSE_STATUS } from '#/constants/bonuses';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { selectUserProfile } from '#/core/player/selectors';
import { getState, getStore } from '#/core/store/store';

const { getUserTags, addUserTag } = verificationApi.endpoints;

/** Adds what the player does not hold yet, one after the other. False, and logged, when one could not be added. */
export async function addUserTags(tags: readonly string[]): Promise<boolean> {
  const ecrExternalId = selectUserProfile(getState())?.ecrExternalID;
  if (!ecrExternalId) return fail(tags.join(), 'no player');

  const held = getUserTags.select({ ecrExternalId })(getState()).data ?? [];
  for (const tag of tags.filter((one) => !held.includes(one))) {
    const { data, error } = await getStore().dispatch(
      addUserTag.initiate({ ecrExternalId, tag }, { track: false }),
    );
    if (data?.status !== PS_RESPONSE_STATUS.SUCCESS) return fail(tag, error ?? data);
  }
  return true;
}

function fail(tag: string, cause: unknown): false {
  getLogger().error(new AppError(`Failed to add '${tag}' tag`, 'AddUserTagError', cause));
  return false;
}
