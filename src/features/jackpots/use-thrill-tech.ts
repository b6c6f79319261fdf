import { useUserCurrency } from '#/core/hooks/use-currency';
import { selectThrillTechConfig } from '#/core/remote-config/selectors';
import { selectCurrencySymbolByCurrencyCode } from '#/core/static-config/selectors';
import { useAppSelector } from '#/core/store/hooks';
import type { RootState } from '#/core/store/store';
import {
  selectIsOptedIn,
  selectIsUIVisible,
  selectJackpotId,
  selectThrillTechState,
} from '#/core/store/thrill-tech';

export interface ContributionItem {
  /** A name and the option's multiplier, such as "stake_2". */
  key: string;
  /** In currency units. */
  value: number;
  default?: boolean;
}

/** The sign of a currency, or its code where the operator lists none. */
export const useCurrencySign = (currency: string | undefined) =>
  useAppSelector((state) => selectCurrencySymbolByCurrencyCode(state, currency)) ?? currency ?? '';

export const useIsConnected = () => useAppSelector((state) => state.thrillTech.wsState?.connected === true);

/** An outage; while the first connection is still on its way there is none to tell of. */
export const useIsLost = () => useAppSelector((state) => state.thrillTech.wsState?.connected === false);

/** What a jackpot element has to know, without the amounts: those move all the time and redraw only themselves. */
export function useThrillTech() {
  const jackpotId = useAppSelector(selectJackpotId);
  const isOptedIn = useAppSelector(selectIsOptedIn);
  const config = useJackpotConfig();
  const userCurrency = useUserCurrency();
  const contributionCurrency = config?.contributionCurrency || userCurrency || 'EUR';
  const preferences = useAppSelector(selectOptIn)?.contributionPreferences;
  const contributionItems: ContributionItem[] | undefined = config?.contributions;

  return {
    jackpotId,
    isOptedIn,
    contributionCurrency,
    currencySymbol: useAppSelector(
      (state) => selectCurrencySymbolByCurrencyCode(state, contributionCurrency) ?? '',
    ),
    /** What each bet adds now. */
    contributionValue: isOptedIn ? preferences?.[contributionCurrency] : null,
    contributionItems,
    defaultContributionItem: findDefaultContribution(contributionItems),
    isUIVisible: useAppSelector(selectIsUIVisible),
    isGameUIVisible: useAppSelector((state) => state.thrillTech.gameUiVisible),
    isConnected: useIsConnected(),
    isLost: useIsLost(),
  };
}

/** The upper middle one, unless the operator has marked another. */
export const findDefaultContribution = (items: readonly ContributionItem[] = []) =>
  items.find((item) => item.default) ?? items[Math.floor(items.length / 2)];

const selectOptIn = (state: RootState) => selectThrillTechState(state).optIns[selectJackpotId(state) ?? ''];

function useJackpotConfig() {
  const jackpotId = useAppSelector(selectJackpotId);
  return useAppSelector(selectThrillTechConfig)?.jackpots?.[jackpotId ?? ''];
}
