import { useLocale } from '#/api/platform-layer/argument';
import { registrationApi } from '#/api/platform-layer/registration';
import { type AuthData, isGranted } from '#/core/auth/types';
import { useAppDispatch } from '#/core/store/hooks';
import { getRegistrationType } from './use-registration-config';

/** Opens an account through the platform layer; fails with its refusal, also with one inside a success. */
export function useOstrixRegistration() {
  const dispatch = useAppDispatch();
  const locale = useLocale();
  return async (data: Record<string, unknown>, attributes?: Record<string, unknown>): Promise<AuthData> => {
    const payload = { type: getRegistrationType(locale.license), data, attributes };
    const answer = await dispatch(
      registrationApi.endpoints.ostrixRegistration.initiate({ ...locale, payload }, { track: false }),
    ).unwrap();
    if (answer.status !== 'Success' || !isGranted(answer.data)) throw { status: 200, data: answer };
    return answer.data;
  };
}
