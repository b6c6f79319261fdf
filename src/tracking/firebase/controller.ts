import { BuildEnv } from '#/core/config/build-env';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { firebase } from '#/platform/firebase';
import type { EventParameters, UserProperties } from '#/platform/firebase/types';
import { quietly } from '../quietly';
import { firebaseContext } from './context';

const reportFailure = (message: string) => (cause: unknown) =>
  getLogger().error(new AppError(`[Firebase] ${message}`, 'FirebaseError', cause));

/** Firebase for the rest of the app: silent while it is switched off, not started or failing. */
export class FirebaseController {
  readonly enabled = BuildEnv.modulesSupport.firebase;
  #hasStarted = false;
  #messagingToken: string | null = null;
  #appInstanceId: string | undefined;
  #appId: string | undefined;

  get initialized(): boolean {
    return this.enabled && firebaseContext.initialized.peek();
  }

  /** Once per process; a failed start is not repeated. */
  async init({ isAuthEnabled = false } = {}): Promise<void> {
    if (!this.enabled || this.#hasStarted) return;
    this.#hasStarted = true;

    await this.#startAnalytics(isAuthEnabled).catch((failure) => {
      firebaseContext.initialized.value = false;
      reportFailure('init error')(failure);
    });
    try {
      firebase.enablePerformanceCollection();
    } catch (failure) {
      reportFailure('performance collection error')(failure);
    }
    try {
      firebaseContext.sessionId = String((await firebase.analytics.getSessionId()) ?? '');
    } catch (failure) {
      reportFailure('getSessionId error')(failure);
    }
  }

  async #startAnalytics(isAuthEnabled: boolean): Promise<void> {
    const { analytics } = firebase;
    await analytics.setCollectionEnabled(true);
    const defaults = analytics.setDefaultEventParameters({
      platform: 'android',
      appVersion: BuildEnv.appVersion,
    });
    firebaseContext.initialized.value = true;
    await Promise.all([defaults, analytics.logEvent('app_init')]);
    this.#fetchAppInstanceId();
    if (isAuthEnabled) this.#signIn();
    getLogger().debug('[Firebase] initialized. Analytics collection enabled');
  }

  async #signIn(): Promise<void> {
    try {
      await firebase.auth.signInAnonymously();
      firebaseContext.firebaseUserId.value = firebase.auth.getUserId();
    } catch (failure) {
      reportFailure('signInAnonymously error')(failure);
    }
  }

  async #fetchAppInstanceId(): Promise<void> {
    try {
      this.#appInstanceId = (await firebase.analytics.getAppInstanceId()) || undefined;
      getLogger().debug('[Firebase] setAppInstanceId', { appInstanceId: this.#appInstanceId });
    } catch (failure) {
      reportFailure('setAppInstanceId error')(failure);
    }
  }

  async logEvent(name: string, parameters?: EventParameters): Promise<void> {
    if (!this.initialized) return;
    await firebase.analytics.logEvent(name, parameters).catch(reportFailure('logEvent error'));
  }

  async logScreenView(name: string): Promise<void> {
    if (this.initialized) await quietly(() => firebase.analytics.logScreenView(name));
  }

  async setUserId(id: string | null): Promise<void> {
    if (!this.initialized) return;
    await Promise.all([
      quietly(() => firebase.analytics.setUserId(id)),
      quietly(() => firebase.crashReports.setUserId(id ?? '')),
    ]);
  }

  async setUserProperties(properties: UserProperties): Promise<void> {
    if (!this.initialized) return;
    // Crash reports take texts only.
    const attributes = Object.fromEntries(
      Object.entries(properties).map(([name, value]) => [name, value ?? '']),
    );
    await Promise.all([
      quietly(() => firebase.analytics.setUserProperties(properties)),
      quietly(() => firebase.crashReports.setAttributes(attributes)),
    ]);
  }

  getAppInstanceId(): string | undefined {
    return this.#appInstanceId;
  }

  getFirebaseAppId(): string | null | undefined {
    if (!this.initialized) return null;
    try {
      this.#appId ??= firebase.analytics.getAppId();
    } catch (error) {
      getLogger().warn('[Firebase] failed to set firebaseAppId', { error });
    }
    return this.#appId;
  }

  async getMessagingToken(): Promise<string | null> {
    if (!this.initialized || !(await firebase.messaging.hasPermission())) return null;
    this.#messagingToken ??= await firebase.messaging.getToken();
    return this.#messagingToken;
  }

  async registerDevice(): Promise<void> {
    await firebase.messaging.registerDevice().catch(reportFailure('registerDeviceForRemoteMessages error'));
  }
}

export const firebaseController = new FirebaseController();
