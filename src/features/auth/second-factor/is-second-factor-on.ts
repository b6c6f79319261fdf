import { playerDataApi } from '#/api/platform-layer/player-data';
import type { MultiFactorAuthType } from '#/constants/app';
import { getStore } from '#/core/store/store';

/** Asks afresh, for whoever has lost the answer to a change; nothing when nobody answers. */
export async function isSecondFactorOn(type: MultiFactorAuthType): Promise<boolean | undefined> {
  const { data, isSuccess } = await getStore().dispatch(
    playerDataApi.endpoints.getOstrixProfileData.initiate(undefined, {
      subscribe: false,
      forceRefetch: true,
    }),
  );
  if (!isSuccess || !data?.data) return undefined;
  const { enableTwoFactorAuthentication, authenticatorType } = data.data;
  return enableTwoFactorAuthentication === true && authenticatorType === type;
}
