import type { BuildAppConfig } from '../src/core/config/build-env';
import type { BuildSettings } from '../src/platform/build-settings/types';

/** A deployment's settings as settings/<environment>.json holds them. */
export interface Settings extends Omit<BuildSettings, 'appVersion' | 'appConfig' | 'appConfigKey'> {
  passphrase: string;
  appConfig: Record<string, Partial<BuildAppConfig>>;
  /** Path of the Firebase project's description; without one there is no Firebase in the package. */
  googleServicesFile?: string;
  /** Where the chat service keeps this operator's players; by default in the US. */
  chatRegion?: 'US' | 'EU' | 'AU';
  /** Where script updates come from, and the path of the certificate (PEM) that they are signed with. */
  updates?: { url: string; certificate: string };
}

export function readSettings(environment: string): Settings;
export function sealSettings(settings: Settings): BuildSettings;
