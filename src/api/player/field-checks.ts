import { registrationApi } from '#/api/back-office/registration';
import { validateField } from '#/api/platform-layer/registration';
import { selectAppLang, selectLegislation } from '#/core/localisation/selectors';
import type { Services } from '#/core/services';
import { getState, getStore } from '#/core/store/store';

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
  validateField: (payload) => {
    const state = getState();
    const locale = { lang: selectAppLang(state), license: selectLegislation(state) };
    return getStore().dispatch(validateField({ ...locale, payload }));
  },
};
