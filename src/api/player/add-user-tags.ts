import { verificationApi } from '#/api/back-office/verification';
import { rememberLogin } from '#/api/pipeline/login';
import { PS_RESPONSE_STATUS } from '#/constants/bonuses';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { selectUserProfile } from '#/core/player/selectors';
import type { PlayerTag, Services } from '#/core/services';
import { getState, getStore } from '#/core/store/store';

const { getUserTags, addUserTag: sendTag } = verificationApi.endpoints;

/** Adds what the player does not hold yet, one after the other. False when one is missing after it; failures are logged. */
export async function addUserTags(
  tags: readonly string[],
  ecrExternalId = selectUserProfile(getState())?.ecrExternalID,
): Promise<boolean> {
  if (tags.length === 0) return true;
  if (!ecrExternalId) return fail(`Could not add ${tags} user tag`, 'no player');

  const isSameLogin = rememberLogin();
  const { data: held = [], error } = await getStore().dispatch(
    getUserTags.initiate({ ecrExternalId }, { subscribe: false }),
  );
  if (error) fail('Could not fetch user tags', error);
  for (const tag of tags.filter((one) => !held.includes(one))) {
    // The back office would give the tag to whoever is logged in by now.
    if (!isSameLogin() || !(await addUserTag({ ecrExternalId, tag }))) return false;
  }
  return true;
}

/** For a player who is known not to hold it. */
async function addUserTag(playerTag: PlayerTag): Promise<boolean> {
  const { tag } = playerTag;
  const { data, error } = await getStore().dispatch(sendTag.initiate(playerTag, { track: false }));
  if (data?.status !== PS_RESPONSE_STATUS.SUCCESS)
    return fail(`Could not add ${tag} user tag`, error ?? data);
  getLogger().debug(`Adding user tag: ${tag}`);
  return true;
}

export const playerTags: Services['playerTags'] = {
  addUserTag,
  checkIsPresentAndAddUserTag: ({ ecrExternalId, tag }) => addUserTags([tag], ecrExternalId),
};

function fail(message: string, cause: unknown): false {
  getLogger().error(new AppError(message, 'AddUserTagError', cause));
  return false;
}
