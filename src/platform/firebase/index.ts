import * as analytics from '@react-native-firebase/analytics';
import { getApp } from '@react-native-firebase/app';
import { getAuth, signInAnonymously } from '@react-native-firebase/auth';
import * as crashlytics from '@react-native-firebase/crashlytics';
import { getFunctions, httpsCallable } from '@react-native-firebase/functions';
import * as messaging from '@react-native-firebase/messaging';
import { initializePerformance } from '@react-native-firebase/perf';
import type { Firebase } from './types';

const { getAnalytics } = analytics;
const { getCrashlytics } = crashlytics;
const { getMessaging } = messaging;

/** A service is looked up with each call, because the look-up fails in a build without Firebase. */
export const firebase: Firebase = {
  analytics: {
    setCollectionEnabled: async (isEnabled) =>
      analytics.setAnalyticsCollectionEnabled(getAnalytics(), isEnabled),
    setDefaultEventParameters: async (parameters) =>
      analytics.setDefaultEventParameters(getAnalytics(), parameters),
    logEvent: async (name, parameters) => analytics.logEvent(getAnalytics(), name, parameters),
    logScreenView: async (name) =>
      analytics.logScreenView(getAnalytics(), { screen_name: name, screen_class: name }),
    setUserId: async (id) => analytics.setUserId(getAnalytics(), id),
    setUserProperties: async (properties) => analytics.setUserProperties(getAnalytics(), properties),
    getAppInstanceId: async () => analytics.getAppInstanceId(getAnalytics()),
    getSessionId: async () => analytics.getSessionId(getAnalytics()),
    getAppId: () => getApp().options.appId,
  },

  crashReports: {
    setUserId: async (id) => {
      await crashlytics.setUserId(getCrashlytics(), id);
    },
    setAttributes: async (attributes) => {
      await crashlytics.setAttributes(getCrashlytics(), attributes);
    },
  },

  auth: {
    signInAnonymously: async () => {
      await signInAnonymously(getAuth());
    },
    getUserId: () => getAuth().currentUser?.uid,
  },

  messaging: {
    registerDevice: async () => {
      const service = getMessaging();
      if (messaging.isAutoInitEnabled(service) || messaging.isDeviceRegisteredForRemoteMessages(service))
        return;
      await messaging.registerDeviceForRemoteMessages(service);
    },
    hasPermission: async () =>
      (await messaging.hasPermission(getMessaging())) === messaging.AuthorizationStatus.AUTHORIZED,
    getToken: async () => messaging.getToken(getMessaging()),
    onMessage: (listener) => {
      messaging.onMessage(getMessaging(), listener);
    },
    onNotificationOpenedApp: (listener) => {
      messaging.onNotificationOpenedApp(getMessaging(), listener);
    },
    getInitialNotification: async () => messaging.getInitialNotification(getMessaging()),
  },

  enablePerformanceCollection: () => {
    initializePerformance(getApp(), { dataCollectionEnabled: true });
  },
  callFunction: async (name, request) => (await httpsCallable(getFunctions(), name)(request)).data,
};
