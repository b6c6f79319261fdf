import { registrationApi } from '#/api/back-office/registration';
import { currentLocale } from '#/api/platform-layer/argument';
import { validateField } from '#/api/platform-layer/registration';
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
  validateField: (payload) => getStore().dispatch(validateField({ ...currentLocale(), payload })),
};
