import type { DashboardCardsConfig } from '#/core/remote-config/app-config';
import { selectDashboardCardsConfig, selectDashboardCardsConfigGlobal } from '#/core/remote-config/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { deepMerge } from '#/core/utils/objects';

/** The operator's pictures for each kind of card, the market's over those of all markets. */
export function useDashboardCardsConfig(): DashboardCardsConfig | undefined {
  const global = useAppSelector(selectDashboardCardsConfigGlobal);
  const market = useAppSelector(selectDashboardCardsConfig);
  return deepMerge<DashboardCardsConfig | undefined>(global ?? undefined, market ?? undefined);
}
