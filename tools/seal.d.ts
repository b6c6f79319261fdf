import type { BuildAppConfig } from '../src/core/config/build-env';
import type { BuildSettings } from '../src/platform/build-settings/types';

/** A deployment's settings as settings/<environment>.json holds them. */
export interface Settings extends Omit<BuildSettings, 'appVersion' | 'appConfig' | 'appConfigKey'> {
  passphrase: string;
  appConfig: Record<string, Partial<BuildAppConfig>>;
}

export function readSettings(environment: string): Settings;
export function sealSettings(settings: Settings): BuildSettings;
