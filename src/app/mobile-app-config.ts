import type { MobileAppConfig } from '#/core/app-slice/types';
import { isNewerVersion, isOnForThisApp } from '#/core/app-slice/versions';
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

/** What the operator switches from afar. Without a configuration nothing is switched, nor by an emptied text. */
export const readSwitches = (config: MobileAppConfig | undefined) => ({
  isAppLocked: isOnForThisApp(config?.custom_lock_screen),
  isMaintenanceModeEnabled: Boolean(config?.maintenance_mode),
  isAppAvailableInCountry: config?.country_availability !== false && config?.country_availability !== 0,
  isOutdated: isNewerVersion(config?.minium_application_version),
});
