import { lookup } from '#/constants/table';
import { EVENT_BRAND_CODE, type Event } from '#/constants/tracking';
import { BuildEnv } from '#/core/config/build-env';
import { digestSha256 } from '#/core/crypto/sha256';
import { AppError } from '#/core/errors/app-error';
import { selectAppLang } from '#/core/localisation/selectors';
import { getLogger } from '#/core/logger/logger';
import { selectCountryByIp, selectCountryByIpRegion } from '#/core/remote-config/selectors';
import { ClientId } from '#/core/storage/client-id';
import { getState } from '#/core/store/store';
import { createProductAnalytics } from '#/platform/product-analytics';
import type { ProductAnalyticsClient } from '#/platform/product-analytics/types';
import { getClientSessionId } from './player-digests';
import type { Meta } from './records';

interface MixpanelEvent {
  event: Event;
  eventLabel?: string;
  baseParams: Meta;
  parameters: Meta;
}

/** Every operation does nothing until a client has been made, which needs the project's token. */
export class MixpanelController {
  #client: ProductAnalyticsClient | undefined;

  async init(): Promise<void> {
    const { token, apiHost } = BuildEnv.appConfig.mixpanel ?? {};
    if (!token) {
      getLogger().error(new AppError('[Mixpanel] Token not found', 'MixpanelTokenError'));
      return;
    }
    try {
      const client = createProductAnalytics(token);
      const initialization = client.initialize(apiHost);
      // The SDK takes calls in order, so events need not wait.
      this.#client = client;
      await initialization;
    } catch (failure) {
      this.#client = undefined;
      reportFailure('Failed to initialize Mixpanel', 'MixpanelInitError', failure);
    }
  }

  async identifyUser({ userId, userSessionId }: { userId: string; userSessionId: string }): Promise<boolean> {
    if (!this.#client || !userId) return false;
    try {
      const digest = digestSha256(userId);
      const identification = this.#client.identify(digest);
      this.#client.setPersonOnce({ userId: digest });
      if (userSessionId) this.#client.setPerson({ userSessionId: digestSha256(userSessionId) });
      await identification;
      return true;
    } catch (failure) {
      reportFailure('Failed to identify Mixpanel user', 'MixpanelIdentifyError', failure);
      return false;
    }
  }

  resetUser(): void {
    try {
      this.#client?.reset();
    } catch (failure) {
      reportFailure('Failed to reset Mixpanel user', 'MixpanelResetError', failure);
    }
  }

  dispatch({ event, eventLabel, baseParams, parameters }: MixpanelEvent): void {
    try {
      this.#client?.track(event, {
        ...getStaticParams(),
        ...parameters,
        ...baseParams,
        eventLabel,
        meta: parameters.meta,
      });
    } catch (failure) {
      reportFailure(`Failed to track Mixpanel event: ${event}`, 'MixpanelTrackError', failure);
    }
  }
}

function getStaticParams() {
  const state = getState();
  const lang = selectAppLang(state);
  return {
    lang,
    market: lang,
    countryByIp: selectCountryByIp(state),
    countryRegionByIp: selectCountryByIpRegion(state),
    environment: BuildEnv.env,
    brand: lookup(EVENT_BRAND_CODE, BuildEnv.BRAND_PASCALCASE),
    channel: 'native',
    debug: false,
    clientId: ClientId.get(),
    clientSessionId: getClientSessionId(),
  };
}

const reportFailure = (message: string, name: string, cause: unknown) =>
  getLogger().error(new AppError(`[Mixpanel] ${message}`, name, cause));

export const mixpanelController = new MixpanelController();
