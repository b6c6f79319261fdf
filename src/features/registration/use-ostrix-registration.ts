import { useLocale } from '#/api/platform-layer/argument';
import { registrationApi } from '#/api/platform-layer/registration';
import { isGranted } from '#/core/auth/types';
import { playerNumberOf } from '#/core/events/handlers/player-identity';
import { useAppDispatch } from '#/core/store/hooks';
import type { OpenedAccount } from './open-account';
import { getRegistrationType } from './use-registration-config';

/** Opens an account through the platform layer; fails with its refusal, also with one inside a success. */
export function useOstrixRegistration() {
  const dispatch = useAppDispatch();
  const locale = useLocale();
  return async (
    data: Record<string, unknown>,
    attributes?: Record<string, unknown>,
  ): Promise<OpenedAccount> => {
    const payload = { type: getRegistrationType(locale.license), data, attributes };
    const answer = await dispatch(
      registrationApi.endpoints.ostrixRegistration.initiate({ ...locale, payload }, { track: false }),
    ).unwrap();
    const { status, data: authData } = answer;
    if (status !== 'Success' || !isGranted(authData)) throw { status: 200, data: answer };
    return { ecrExternalId: playerNumberOf(authData.userInfo), authData };
  };
}
