import { verificationApi } from '#/api/back-office/verification';
import { rememberLogin } from '#/api/pipeline/login';
import { PS_RESPONSE_STATUS } from '#/constants/bonuses';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import type { PlayerTag, Services } from '#/core/services';
import { getStore } from '#/core/store/store';

const { getUserTags, addUserTag: sendTag } = verificationApi.endpoints;

const fail = (message: string, cause: unknown) =>
  getLogger().error(new AppError(message, 'AddUserTagError', cause));

/** A tag that cannot be written is logged; nobody waits for it. */
async function addUserTag(playerTag: PlayerTag): Promise<void> {
  const { tag } = playerTag;
  const { data, error } = await getStore().dispatch(sendTag.initiate(playerTag, { track: false }));
  if (data?.status === PS_RESPONSE_STATUS.SUCCESS) getLogger().debug(`Adding user tag: ${tag}`);
  else fail(`Could not add ${tag} user tag`, error ?? data);
}

export const playerTags: Services['playerTags'] = {
  addUserTag,
  async checkIsPresentAndAddUserTag(playerTag) {
    const { ecrExternalId, tag } = playerTag;
    const isSameLogin = rememberLogin();
    const { data, isError, error } = await getStore().dispatch(
      getUserTags.initiate({ ecrExternalId }, { subscribe: false, forceRefetch: true }),
    );
    if (isError) fail('Could not fetch user tags', error);
    // The back office would give the tag to whoever is logged in by now.
    if (isSameLogin() && (isError || !data?.includes(tag))) await addUserTag(playerTag);
  },
};
