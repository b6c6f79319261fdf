import { type AxiosResponse, isAxiosError } from 'axios';
import { withRetryInterceptor } from '#/api/pipeline/retry';
import {
  APP_LANGUAGE_HEADER,
  APP_LICENSE_HEADER,
  CLIENT_CHANNEL_HEADER,
  CLIENT_SUB_CHANNEL_HEADER,
} from '#/constants/app';
import { setCountryUnavailable, setOstrixMaintenanceModeEnabled } from '#/core/app-slice/slice';
import { BuildEnv } from '#/core/config/build-env';
import { decryptAnswer } from '#/core/crypto/aes';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { type ConfigOptions, type RemoteConfig, remoteConfig } from '#/core/remote-config/types';
import { readServed } from '#/core/served/read-served';
import { getStore } from '#/core/store/store';
import { Toast } from '#/core/toast';
import { getUserAgent } from '#/platform/device';
import { createHttpClient } from '#/platform/http';

const { appConfig, appVersion, env, predefinedEnv } = BuildEnv;
const { host, HOST_BASIC_AUTH_TOKEN, API_AUTH_TOKEN, API_AUTH_CLIENT, SECRET_KEY } = appConfig;

const BASE_OSTRIX_PROXY_HEADERS: Record<string, string> = {
  Accept: 'application/json',
  'X-Auth-Token': API_AUTH_TOKEN,
  'X-Auth-Client': API_AUTH_CLIENT,
  [CLIENT_CHANNEL_HEADER]: 'native',
  [CLIENT_SUB_CHANNEL_HEADER]: predefinedEnv === 'production' ? 'Android' : 'iOS',
  'X-App-Version': appVersion,
  ...(env === 'dev' && { 'ngrok-skip-browser-warning': '1234' }),
};

const configClientHeaders: Record<string, string> = {
  ...BASE_OSTRIX_PROXY_HEADERS,
  ...(HOST_BASIC_AUTH_TOKEN && { Authorization: `Basic ${HOST_BASIC_AUTH_TOKEN}` }),
};

const configClient = withRetryInterceptor(
  createHttpClient({ headers: configClientHeaders, timeout: 30_000 }),
  {
    retry: 2,
  },
);

const UNREACHABLE = 'Network is not reachable';

/** Finds the live front-end domain, from which every back-end address is built, and asks it for the configuration. */
export class HttpConfigService {
  liveDomain = '';
  apiBaseUrl = '';
  /** A configuration request is under way. */
  pending = false;

  /** Headers with which every back-end request starts. */
  readonly baseHeaders: Record<'Referer' | 'Origin' | 'User-Agent' | (string & {}), string> = {
    ...configClientHeaders,
    Referer: host,
    Origin: host,
    'User-Agent': '',
    'Cache-Control': 'must-revalidate',
  };

  private domainSearch: Promise<string | undefined> | undefined;

  /** Empty while no live domain is known; the next caller then looks for one again. */
  async getBaseApiUrl(): Promise<string> {
    if (!this.apiBaseUrl) {
      const domain = await this.getBaseUrl();
      if (domain) this.apiBaseUrl = `${domain}/api/`;
    }
    return this.apiBaseUrl;
  }

  /** Callers that ask at the same time share one health check, and one notice when it fails. */
  async getBaseUrl(): Promise<string | undefined> {
    if (this.liveDomain) return this.liveDomain;

    this.domainSearch ??= this.findLiveDomain().finally(() => {
      this.domainSearch = undefined;
    });
    return this.domainSearch;
  }

  private async findLiveDomain(): Promise<string | undefined> {
    if (await this.healthcheck(host)) {
      this.liveDomain = host;
      return host;
    }
    getLogger().error(new AppError(UNREACHABLE));
    Toast.error({ message: UNREACHABLE });
  }

  /** A domain under maintenance or closed to the country counts as live: the app shows that status instead. */
  async healthcheck(baseURL: string): Promise<boolean> {
    try {
      await this.detectUserAgent();
      const answer = await configClient.get<{ ping?: unknown }>('/api/healthcheck', {
        baseURL,
        timeout: 7000,
        // On a slow line no start would get past this check.
        retryTimeout: 15_000,
        headers: {
          Referer: baseURL,
          Origin: baseURL,
          'User-Agent': this.baseHeaders['User-Agent'],
          'Cache-Control': 'no-cache',
          Expires: 0,
        },
      });
      if (!this.checkCountryAvailability(answer)) {
        getStore().dispatch(setCountryUnavailable(true));
        return true;
      }
      return Boolean(answer.data?.ping);
    } catch (failure) {
      return this.noteMaintenance(failure);
    }
  }

  async detectUserAgent(): Promise<void> {
    this.baseHeaders['User-Agent'] = await getUserAgent();
  }

  /** Visitors from a closed country are led to a page of their own. */
  checkCountryAvailability({ request }: Pick<AxiosResponse, 'request'>): boolean {
    return !String(request?.responseURL ?? '').includes('noaccess');
  }

  checkMaintenanceMode(failure: unknown): boolean {
    return isAxiosError(failure) && (failure.response?.status ?? 0) >= 500;
  }

  private noteMaintenance(failure: unknown): boolean {
    const isMaintenance = this.checkMaintenanceMode(failure);
    if (isMaintenance) getStore().dispatch(setOstrixMaintenanceModeEnabled(true));
    return isMaintenance;
  }

  /** Nothing while another request is under way or when this one fails; the caller keeps what it has. */
  async getConfig({ lang, legislation }: ConfigOptions = {}): Promise<RemoteConfig | undefined> {
    if (this.pending) return;

    const baseURL = await this.getBaseApiUrl();
    if (!baseURL.startsWith('http')) {
      Toast.error({ message: UNREACHABLE });
      throw new Error('No available fe domain found.');
    }

    this.pending = true;
    try {
      const { data } = await configClient.get<unknown>('/config', {
        baseURL,
        headers: {
          ...this.baseHeaders,
          ...(lang && { [APP_LANGUAGE_HEADER]: lang }),
          ...(legislation && { [APP_LICENSE_HEADER]: legislation }),
        },
      });
      if (typeof data !== 'string' || data.startsWith('<')) throw new Error('Invalid response data');
      return readServed(remoteConfig, JSON.parse(this.decrypt(data)), '/config');
    } catch (failure) {
      this.noteMaintenance(failure);
    } finally {
      this.pending = false;
    }
  }

  /** Opens an enciphered answer of the front end. */
  decrypt(text: string): string {
    return decryptAnswer(text, SECRET_KEY);
  }
}

export const httpConfigService = new HttpConfigService();
