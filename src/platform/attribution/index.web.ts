import { record } from '#/platform/record';
import type { Attribution, DeepLinkResult } from './types';

const call = (name: string, payload?: unknown) => record('appsFlyer', name, payload);

export const attribution: Attribution = {
  start: async (options) => {
    call('initSdk', options);
    return 'Success';
  },
  logEvent: async (name, values) => call('logEvent', { name, values }),
  getDeviceId: async () => 'browser',
  setCustomerUserId: (id) => call('setCustomerUserId', id),
  setAdditionalData: (data) => call('setAdditionalData', data),
  /** A page plays the service by dispatching the event with a result as `detail`. */
  onDeepLink(listener) {
    const receive = (event: Event) => listener((event as CustomEvent<DeepLinkResult>).detail);
    window.addEventListener('attribution-link', receive);
    return () => window.removeEventListener('attribution-link', receive);
  },
  setUninstallToken: (token) => call('updateServerUninstallToken', token),
};
