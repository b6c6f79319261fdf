import { record } from '#/platform/record';
import type { ProductAnalyticsClient } from './types';

const call = (name: string, payload?: unknown) => record('mixpanel', name, payload);

export function createProductAnalytics(token: string): ProductAnalyticsClient {
  return {
    initialize: async (serverUrl) => call('init', { token, serverUrl }),
    identify: async (id) => call('identify', id),
    setPersonOnce: (properties) => call('setOnce', properties),
    setPerson: (properties) => call('set', properties),
    track: (event, properties) => call('track', { event, properties }),
    reset: () => call('reset'),
  };
}
