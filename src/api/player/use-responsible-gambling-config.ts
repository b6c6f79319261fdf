import { useGetResponsibleGamblingConfigQuery } from '#/api/static-files/endpoints';
import { selectAppLang } from '#/core/localisation/selectors';
import { useThisQuestion } from '#/core/requests/use-this-question';
import { useAppSelector } from '#/core/store/hooks';

/** Which limits and pauses the market's players may choose; none of them where the file cannot be loaded. */
export function useResponsibleGamblingConfig() {
  const lang = useAppSelector(selectAppLang);
  const { currentData, isLoading, isFetching, refetch } = useThisQuestion(
    useGetResponsibleGamblingConfigQuery({ lang }),
  );
  const { settings, pauses, areSettingsEnabled, arePausesEnabled, areExistingLimitsAvailable } =
    currentData?.responsible_gambling ?? {};
  return {
    settings,
    pauses,
    areSettingsEnabled: Boolean(areSettingsEnabled && settings),
    arePausesEnabled: Boolean(arePausesEnabled && pauses),
    areExistingLimitsAvailable: Boolean(areExistingLimitsAvailable),
    isLoading,
    isFetching,
    /** The file has not come, so far or at all. */
    isMissing: !currentData,
    refetch,
  };
}
