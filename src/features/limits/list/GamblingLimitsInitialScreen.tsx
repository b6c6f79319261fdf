import { useResponsibleGamblingConfig } from '#/api/player/use-responsible-gambling-config';
import { useFirstLoad } from '#/core/hooks/use-first-load';
import { translate } from '#/core/translation/i18n';
import { ErrorScreen } from '#/ui/errors/ErrorScreen';
import { Loader } from '#/ui/loader/Loader';
import { useActiveLimits } from '../model/use-limits';
import { GamblingActiveLimitsScreen } from './GamblingActiveLimitsScreen';
import { GamblingLimitsInfoScreen } from './GamblingLimitsInfoScreen';

/** The player's limits, or what limits are for. */
export function GamblingLimitsInitialScreen() {
  const { activeLimits, isLoading, isFetching, missingTypes, refetch } = useActiveLimits();
  const { settings } = useResponsibleGamblingConfig();
  // Limits that could not be read must not pass for none; a market may well not know every type.
  const isIncomplete = missingTypes.some((type) => settings?.[type]);

  // The list asks again for what has failed, and would be taken away while it does.
  const isFirstLoad = useFirstLoad(isLoading);

  if (isFirstLoad || (isIncomplete && isFetching)) return <Loader />;
  if (isIncomplete)
    return <ErrorScreen buttonMessage={translate('generic.tryAgain')} buttonAction={refetch} />;
  return activeLimits.length ? <GamblingActiveLimitsScreen /> : <GamblingLimitsInfoScreen />;
}
