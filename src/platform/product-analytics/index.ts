import { Mixpanel } from 'mixpanel-react-native';
import type { ProductAnalyticsClient } from './types';

export function createProductAnalytics(token: string): ProductAnalyticsClient {
  const tracksAutomatically = false;
  const mixpanel = new Mixpanel(token, tracksAutomatically);
  return {
    initialize: (serverUrl) => mixpanel.init(undefined, undefined, serverUrl),
    identify: (id) => mixpanel.identify(id),
    setPersonOnce: (properties) => mixpanel.getPeople().setOnce(properties),
    setPerson: (properties) => mixpanel.getPeople().set(properties),
    track: (event, properties) => mixpanel.track(event, properties),
    reset: () => mixpanel.reset(),
  };
}
