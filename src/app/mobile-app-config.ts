import { type MobileAppConfig, mobileAppConfig } from '#/core/app-slice/types';
import { isNewerVersion, isOnForThisApp } from '#/core/app-slice/versions';
import { APP_DISTRIBUTOR } from '#/core/config/distributor';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { readServed } from '#/core/served/read-served';
import type { Layer } from '#/core/served/shapes';
import { mergeConfigs } from './merge-configs';

interface ConfigFiles {
  global: Layer;
  local: Layer;
  qa?: Layer;
}

/** The files over each other, then the platform's section, then the distributor's, which both end in the result. */
export function mergeMobileAppConfig({ global, local, qa }: ConfigFiles): MobileAppConfig {
  const all = attempt('global and local configs', {}, () => mergeConfigs(global, local, qa));
  const merged = ['android', APP_DISTRIBUTOR].reduce<Layer>(
    (below, name) =>
      attempt(`${name} config`, below, () => {
        const { [name]: own, ...plain } = below;
        const section = (layer: unknown) => (layer ?? undefined) as Layer | undefined;
        return mergeConfigs(plain, section(global[name] ?? own), section(local[name]));
      }),
    all,
  );
  return readServed(mobileAppConfig, merged, 'the mobile app configuration');
}

function attempt(what: string, fallback: Layer, merge: () => Layer): Layer {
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
