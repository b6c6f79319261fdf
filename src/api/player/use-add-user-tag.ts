import { useAddUserTagMutation } from '#/api/back-office/verification';
import { PS_RESPONSE_STATUS } from '#/constants/bonuses';
import type { ValueOf } from '#/constants/table';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { usePlayerId } from './query-options';
import { useUserTags } from './use-cashier';

export const AddUserTagsResultEnum = {
  TagAlreadyPresent: 'TAG_ALREADY_PRESENT',
  Success: 'SUCCESS',
  Failure: 'FAILURE',
} as const;
export type AddUserTagsResult = ValueOf<typeof AddUserTagsResultEnum>;

/** Marks the player in the back office, unless the mark is there. */
export function useAddUserTag() {
  const ecrExternalId = usePlayerId();
  const tags = useUserTags().currentData;
  const [sendTag, { isLoading }] = useAddUserTagMutation();

  const add = async (tag: string): Promise<AddUserTagsResult> => {
    if (!ecrExternalId) return fail('Attempt to add a user tag without a player');
    if (!tag) return AddUserTagsResultEnum.Success;
    if (tags?.includes(tag)) return AddUserTagsResultEnum.TagAlreadyPresent;
    const { data, error } = await sendTag({ ecrExternalId, tag });
    if (data?.status === PS_RESPONSE_STATUS.SUCCESS) return AddUserTagsResultEnum.Success;
    return fail(`Could not add ${tag} user tag`, error ?? data);
  };
  return [add, { isLoading }] as const;
}

function fail(message: string, cause?: unknown) {
  getLogger().error(new AppError(message, 'AddUserTagError', cause));
  return AddUserTagsResultEnum.Failure;
}
