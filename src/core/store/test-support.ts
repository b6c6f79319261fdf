import { getUserLocalisationPayload } from '#/core/localisation/selectors';
import { setRemoteConfig } from '#/core/remote-config/slice';
import type { StaticConfig } from '#/core/remote-config/types';
import { coreBackOfficeApi, coreClientApi } from '#/core/requests/core-endpoints';
import type { UserLocalisation, UserProfile } from '#/core/requests/records';
import { getStore, type RootState } from './store';

/** Puts the store into the state that the given answers lead to; for tests only. */
export async function givenAnswers(answers: {
  profile?: UserProfile;
  localisation?: UserLocalisation;
  staticConfig?: StaticConfig;
}): Promise<RootState> {
  const { dispatch, getState } = getStore();
  dispatch(coreBackOfficeApi.util.resetApiState());
  dispatch(coreClientApi.util.resetApiState());
  dispatch(setRemoteConfig(answers.staticConfig ? { staticConfig: answers.staticConfig } : null));
  if (answers.profile) {
    await dispatch(coreBackOfficeApi.util.upsertQueryData('userProfile', undefined, answers.profile));
  }
  if (answers.localisation) {
    const payload = getUserLocalisationPayload(answers.profile);
    await dispatch(coreClientApi.util.upsertQueryData('getUserLocalisation', payload, answers.localisation));
  }
  return getState();
}
