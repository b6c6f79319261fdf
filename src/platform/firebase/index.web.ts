import { record } from '#/platform/record';
import type { Firebase, RemoteMessage } from './types';

const call = async (name: string, payload?: unknown) => record('firebase', name, payload);

/** A page plays the messaging service by dispatching these events with a message as `detail`. */
const listen = (event: 'push-message' | 'push-opened', listener: (message: RemoteMessage) => void) =>
  window.addEventListener(event, (sent) => listener((sent as CustomEvent<RemoteMessage>).detail));

export const firebase: Firebase = {
  analytics: {
    setCollectionEnabled: (isEnabled) => call('setAnalyticsCollectionEnabled', isEnabled),
    setDefaultEventParameters: (parameters) => call('setDefaultEventParameters', parameters),
    logEvent: (name, parameters) => call('logEvent', { name, parameters }),
    logScreenView: (name) => call('logScreenView', { screen_name: name, screen_class: name }),
    setUserId: (id) => call('setUserId', id),
    setUserProperties: (properties) => call('setUserProperties', properties),
    getAppInstanceId: async () => 'browser',
    getSessionId: async () => 1,
    getAppId: () => 'browser',
  },

  crashReports: {
    setUserId: (id) => call('setCrashReportUserId', id),
    setAttributes: (attributes) => call('setCrashReportAttributes', attributes),
  },

  auth: {
    signInAnonymously: () => call('signInAnonymously'),
    getUserId: () => 'browser',
  },

  messaging: {
    registerDevice: async () => {},
    hasPermission: async () => globalThis.Notification?.permission === 'granted',
    getToken: async () => 'browser',
    onMessage: (listener) => listen('push-message', listener),
    onNotificationOpenedApp: (listener) => listen('push-opened', listener),
    getInitialNotification: async () => null,
  },

  enablePerformanceCollection: () => record('firebase', 'enablePerformanceCollection'),
  callFunction: async (name, request) => {
    record('firebase', 'callFunction', { name, request });
    return true;
  },
};
