import { BRAND_LOWERCASE, BRAND_PASCALCASE } from '#/constants/brand';
import { decryptAES } from '#/core/crypto/aes';
import { bytesFromBase64 } from '#/core/crypto/base64';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { buildSettings } from '#/platform/build-settings';
import { rewriteLocalhostForAndroidEmulator } from '#/platform/device';

/** Hosts, credentials and keys of the deployment. A service without its key is not started. */
export interface BuildAppConfig {
  host: string;
  defaultBrandWebsiteUrl: string;
  /** Links that begin with it open inside the app. */
  brandWebsiteUrlPattern: string;
  /** Where the phone's store offers payment apps. */
  storeUrl: string;
  deeplinkingPrefixes: string[];
  /** Host of the chat provider's help pages, which the app shows itself. */
  helpCenterHost?: string;
  /** How the bank provider's own pages are known by their host, where the mobile app configuration does not say. */
  briteSiteName?: string;
  /** Part of the address of the help line for players in Ontario. */
  helpLineLabel?: string;
  /** Where TvBet games come from unless their session names another server; ends with a slash. */
  tvBetServer?: string;
  HOST_BASIC_AUTH_TOKEN?: string;
  /** For the web views that load front-end pages. */
  HOST_BASIC_AUTH_CREDENTIALS: { username: string; password: string };
  API_AUTH_TOKEN: string;
  API_AUTH_CLIENT: string;
  SECRET_KEY: string;
  /** The chat service's; its servers' region is a build setting. */
  intercom?: { appId: string; androidApiKey: string };
  appsFlyer?: { devKey?: string };
  mixpanel?: { token?: string; apiHost?: string };
  msClarityProjectId?: { android?: string };
  datadog?: { client_token?: string; rum_application_id?: string };
  codepush?: { deploymentKey?: { android?: string } };
}

/** One record per environment, and "common", whose fields hold everywhere. */
type ConfigDocument = Record<string, Partial<BuildAppConfig>>;

export function getAppConfig(config: string | ConfigDocument, environment: string): BuildAppConfig {
  const document = typeof config === 'string' ? openDocument(config) : config;
  const own = { ...document[environment] };
  if (own.host) own.host = rewriteLocalhostForAndroidEmulator(own.host);
  return { ...own, ...document.common } as BuildAppConfig;
}

function openDocument(cipherText: string): ConfigDocument {
  try {
    return JSON.parse(decryptAES(cipherText, joinPassphrase(buildSettings.appConfigKey)));
  } catch (error) {
    getLogger().error(new AppError('Failed to parse config', 'ConfigError'), { error });
    throw new Error('Failed to parse config');
  }
}

function joinPassphrase([first, second]: [string, string]): string {
  const mask = bytesFromBase64(second);
  return new TextDecoder().decode(bytesFromBase64(first).map((byte, at) => byte ^ (mask[at] ?? 0)));
}

/** Which app and which build is running. */
export const BuildEnv = {
  appVersion: buildSettings.appVersion,
  BRAND_PASCALCASE,
  BRAND_LOWERCASE,
  env: buildSettings.env,
  /** Anything but "production" opens the test layer of the mobile app configuration. */
  predefinedEnv: buildSettings.predefinedEnv,
  psBoApiConfig: { partnerID: buildSettings.partnerID, labelID: buildSettings.labelID },
  testUserPrefix: buildSettings.testUserPrefix ?? 'mobile_app_user_',
  modulesSupport: buildSettings.modulesSupport,
  APK_DOWNLOAD_LINK: '/ext/download/apps/Zevlora.apk',
  appConfig: getAppConfig(buildSettings.appConfig, buildSettings.env),
} as const;
