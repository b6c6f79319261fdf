import { registrationApi } from '#/api/back-office/registration';
import { isOutcomeUnknown } from '#/api/pipeline/send-once';
import { currentLocale } from '#/api/platform-layer/argument';
import { validateField } from '#/api/platform-layer/registration';
import type { ApiErrorResult } from '#/core/requests/caches';
import type { Services } from '#/core/services';
import { getStore } from '#/core/store/store';

const { checkIsUniqueEmail, checkUserAvailability } = registrationApi.endpoints;

/** Untracked: the store keeps no copy of what the player types. */
export const fieldChecks: Services['fieldChecks'] = {
  checkIsUniqueEmail: (email) =>
    getStore()
      .dispatch(checkIsUniqueEmail.initiate(email, { track: false }))
      .unwrap(),
  checkUserAvailability: (phone) =>
    getStore()
      .dispatch(checkUserAvailability.initiate(phone, { track: false }))
      .unwrap(),
  async validateField(payload) {
    try {
      return await getStore().dispatch(validateField({ ...currentLocale(), payload }));
    } catch (failure) {
      // In an outage, what stands in the answer is no word about the value.
      if (!isOutcomeUnknown(failure as Partial<ApiErrorResult>)) throw failure;
    }
  },
};
