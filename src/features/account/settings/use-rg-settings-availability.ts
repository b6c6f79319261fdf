import { useResponsibleGamblingConfig } from '#/api/player/use-responsible-gambling-config';
import { useActiveLimits } from '#/features/limits/entry';

/** A market that offers no limits may still show a player those that they have. */
export function useRgSettingsAvailability() {
  const { areSettingsEnabled, areExistingLimitsAvailable, isLoading } = useResponsibleGamblingConfig();
  const limits = useActiveLimits({ skip: isLoading || areSettingsEnabled || !areExistingLimitsAvailable });
  return {
    // Behind the entry, those that could not be read can be asked for again.
    areRgSettingsAvailable: areSettingsEnabled || limits.activeLimits.length > 0 || limits.isIncomplete,
    isLoading: isLoading || limits.isLoading,
  };
}
