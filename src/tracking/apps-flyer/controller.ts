import { signal } from '@preact/signals-core';
import { BuildEnv } from '#/core/config/build-env';
import { AppError } from '#/core/errors/app-error';
import { EventBusEvents, eventBus } from '#/core/events/event-bus';
import { getLogger } from '#/core/logger/logger';
import { ClientId } from '#/core/storage/client-id';
import { MMKVEncryptedStorage } from '#/core/storage/stores';
import { attribution } from '#/platform/attribution';
import type { DeepLinkResult } from '#/platform/attribution/types';
import { applicationId } from '#/platform/device';
import { firebaseController } from '../firebase/controller';
import { quietly } from '../quietly';

const reportFailure = (message: string, cause?: unknown, metadata?: Record<string, unknown>) =>
  getLogger().error(new AppError(`[AppsFlyer] ${message}`, 'AppsFlyerError', cause), metadata);

export const getLastKnownPlayerId = () => MMKVEncryptedStorage.getString('last_known_user_ecr_external_id');

/** Tells which campaign brought the player. */
export class AppsFlyerController {
  readonly isAvailableOnEnv = BuildEnv.modulesSupport.appsFlyer;
  readonly initialized = signal(false);
  #appsFlyerId: string | undefined;

  async init(): Promise<void> {
    const devKey = BuildEnv.appConfig.appsFlyer?.devKey;
    if (!this.isAvailableOnEnv || !devKey) return;
    try {
      const result = await attribution.start({
        devKey,
        isDebug: false,
        onInstallConversionDataListener: true,
        onDeepLinkListener: true,
        timeToWaitForATTUserAuthorization: 10,
      });
      if (result !== 'Success') {
        reportFailure('initialization unsuccessful', undefined, { result });
        return;
      }
      this.initialized.value = true;
      getLogger().debug('[AppsFlyer] initialized');
    } catch (failure) {
      reportFailure('initSdk error', failure);
      return;
    }
    await quietly(() => this.#introduceDevice());
  }

  async #introduceDevice(): Promise<void> {
    // An uninstall is noticed when the push token stops working.
    eventBus.once(EventBusEvents.fcmTokenDetermined, () => {
      quietly(async () => {
        const token = await firebaseController.getMessagingToken();
        if (token) attribution.setUninstallToken(token);
      });
    });
    attribution.setAdditionalData({
      clientId: ClientId.get(),
      platform: 'android',
      appVersion: BuildEnv.appVersion,
      ecrExternalId: getLastKnownPlayerId(),
    });
    try {
      this.#appsFlyerId = await attribution.getDeviceId();
      getLogger().debug('[AppsFlyer] appsFlyerId set on init', { appsFlyerId: this.#appsFlyerId });
    } catch (failure) {
      reportFailure('getAppsFlyerUID error', failure);
    }
  }

  /** Nothing until the SDK has told it. */
  getAppsFlyerId(): string | undefined {
    return this.#appsFlyerId;
  }

  getAppId(): string | undefined {
    return this.isAvailableOnEnv ? applicationId : undefined;
  }

  setCustomerUserId(userId: string): void {
    quietly(() => attribution.setCustomerUserId(userId));
    getLogger().debug('[AppsFlyer] set customer user id', { userId });
  }

  /** Whether it was sent; events before the start are lost. */
  async dispatchEvent(eventName: string, eventValues: object): Promise<boolean> {
    if (!this.initialized.peek()) {
      if (this.isAvailableOnEnv) {
        getLogger().warn(`[AppsFlyer] not initialized, event ${eventName} will not be dispatched`);
      }
      return false;
    }
    await attribution.logEvent(eventName, eventValues);
    return true;
  }

  /** Returns the remover; may be called before the start. */
  onDeepLink(listener: (result: DeepLinkResult) => void): () => void {
    return attribution.onDeepLink(listener);
  }
}

export const appsFlyerController = new AppsFlyerController();
