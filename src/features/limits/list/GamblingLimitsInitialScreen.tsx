import { useFirstLoad } from '#/core/hooks/use-first-load';
import { translate } from '#/core/translation/i18n';
import { ErrorScreen } from '#/ui/errors/ErrorScreen';
import { Loader } from '#/ui/loader/Loader';
import { useActiveLimits } from '../model/use-limits';
import { GamblingActiveLimitsScreen } from './GamblingActiveLimitsScreen';
import { GamblingLimitsInfoScreen } from './GamblingLimitsInfoScreen';

/** The player's limits, or what limits are for. */
export function GamblingLimitsInitialScreen() {
  const { activeLimits, isLoading, isFetching, isIncomplete, refetch } = useActiveLimits();
  // The list asks again for what has failed, and would be taken away while it does.
  const isFirstLoad = useFirstLoad(isLoading);

  if (isFirstLoad || (isIncomplete && isFetching)) return <Loader />;
  if (isIncomplete)
    return <ErrorScreen buttonMessage={translate('generic.tryAgain')} buttonAction={refetch} />;
  return activeLimits.length ? <GamblingActiveLimitsScreen /> : <GamblingLimitsInfoScreen />;
}
