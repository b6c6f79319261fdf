import appsFlyer from 'react-native-appsflyer';
import type { Attribution } from './types';

/** Without a callback of ours the SDK writes its answers to the console. */
const ignore = () => {};

export const attribution: Attribution = {
  start: async (options) => appsFlyer.initSdk(options),
  logEvent: async (name, values) => {
    await appsFlyer.logEvent(name, values);
  },
  getDeviceId: () =>
    new Promise((resolve, reject) => {
      appsFlyer.getAppsFlyerUID((error, id) => (error ? reject(error) : resolve(id)));
    }),
  setCustomerUserId: (id) => appsFlyer.setCustomerUserId(id, ignore),
  setAdditionalData: (data) => appsFlyer.setAdditionalData(data, ignore),
  onDeepLink: (listener) =>
    appsFlyer.onDeepLink(({ deepLinkStatus, data }) =>
      listener({ deepLinkStatus, data: { af_dp: data?.af_dp } }),
    ),
  setUninstallToken: (token) => appsFlyer.updateServerUninstallToken(token, ignore),
};
