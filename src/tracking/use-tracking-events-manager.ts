import { useEffect } from 'react';
import { useFeatureFlags } from '#/core/app-slice/feature-flags';
import { BuildEnv } from '#/core/config/build-env';
import { getLogger } from '#/core/logger/logger';
import { trackingEventsManager } from './events-manager';

const isAnyModuleSupported = BuildEnv.modulesSupport.mixpanel || BuildEnv.modulesSupport.firebase;

/** Analytics begin when the feature flags are known; what happened before is not reported. */
export function useTrackingEventsManager(): void {
  const flags = useFeatureFlags();
  useEffect(() => {
    if (!flags) return;
    if (!isAnyModuleSupported || !(flags.mixpanel || flags.gtm)) {
      getLogger().debug('[TrackingEventsManager] disabled - no valid tracking modules or feature flags');
      return;
    }
    trackingEventsManager.init({ mixpanelFlag: Boolean(flags.mixpanel), gtmFlag: Boolean(flags.gtm) });
    getLogger().debug('[TrackingEventsManager] enabled and initialized');
  }, [flags]);
}
