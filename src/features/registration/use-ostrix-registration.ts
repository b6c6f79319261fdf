import { useLocale } from '#/api/platform-layer/argument';
import { registrationApi } from '#/api/platform-layer/registration';
import { isGranted } from '#/core/auth/types';
import { playerNumberOf } from '#/core/events/handlers/player-identity';
import { useAppDispatch } from '#/core/store/hooks';
import type { OpenedAccount } from './open-account';
import { logPayload } from './submit/payload-log';
import { getRegistrationType, useRegistrationConfig } from './use-registration-config';

/** Opens an account through the platform layer; fails with its refusal, also with one inside a success. */
export function useOstrixRegistration() {
  const dispatch = useAppDispatch();
  const locale = useLocale();
  const { data: config } = useRegistrationConfig();
  return async (
    data: Record<string, unknown>,
    attributes?: Record<string, unknown>,
  ): Promise<OpenedAccount> => {
    logPayload(config, data);
    const type = getRegistrationType(locale.license);
    const payload = { type, data, attributes: type === 'DEFAULT' ? (attributes ?? {}) : attributes };
    const answer = await dispatch(
      registrationApi.endpoints.ostrixRegistration.initiate({ ...locale, payload }, { track: false }),
    ).unwrap();
    const { status, data: authData } = answer;
    if (status !== 'Success' || !isGranted(authData)) throw { status: 200, data: answer };
    return { ecrExternalId: playerNumberOf(authData.userInfo), authData };
  };
}
