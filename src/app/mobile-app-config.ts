import { gt, satisfies, valid } from 'semver';
import type { CustomLockScreenConfig, MobileAppConfig } from '#/core/app-slice/types';
import { BuildEnv } from '#/core/config/build-env';
import { APP_DISTRIBUTOR } from '#/core/config/distributor';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { mergeConfigs } from './merge-configs';

/** The files may hold a section for the platform and one for each distributor. */
type ConfigFile = MobileAppConfig & Record<string, unknown>;
interface ConfigFiles {
  global: ConfigFile;
  local: ConfigFile;
  qa?: ConfigFile;
}

/** The files over each other, then the platform's section, then the distributor's, which both end in the result. */
export function mergeMobileAppConfig({ global, local, qa }: ConfigFiles): MobileAppConfig {
  const all = attempt('global and local configs', {}, () => mergeConfigs<ConfigFile>(global, local, qa));
  return ['android', APP_DISTRIBUTOR].reduce<ConfigFile>(
    (below, name) =>
      attempt(`${name} config`, below, () => {
        const { [name]: merged, ...plain } = below;
        const section = (file: ConfigFile) => file[name] as ConfigFile | undefined;
        return mergeConfigs(plain, section(global) ?? (merged as ConfigFile | undefined), section(local));
      }),
    all,
  );
}

function attempt(what: string, fallback: ConfigFile, merge: () => ConfigFile): ConfigFile {
  try {
    return merge();
  } catch (failure) {
    getLogger().error(new AppError(`Error merging ${what}`, 'useMobileAppConfig', failure));
    return fallback;
  }
}

const { appVersion, BRAND_LOWERCASE } = BuildEnv;

/** What the operator switches from afar. Without a configuration nothing is switched. */
export const readSwitches = (config: MobileAppConfig | undefined) => ({
  isAppLocked: isLocked(config?.custom_lock_screen),
  isMaintenanceModeEnabled: Boolean(config?.maintenance_mode),
  isAppAvailableInCountry: Boolean(config?.country_availability ?? true),
  isOutdated: isNewerVersion(config?.minium_application_version),
});

function isLocked({ tenant, enabled }: CustomLockScreenConfig = {}): boolean {
  if (tenant !== BRAND_LOWERCASE || enabled === undefined || enabled === null) return false;
  if (typeof enabled === 'boolean') return enabled;
  return enabled === 'true' || satisfies(appVersion, String(enabled));
}

/** A text that is no version is never newer. */
export const isNewerVersion = (version: string | undefined): boolean =>
  Boolean(valid(version)) && gt(version ?? '', appVersion);
