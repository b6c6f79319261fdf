import type { CurrenciesAnswer, JackpotMessage, WinMessage } from './protocol';
import type { ConvertedAmount, ThrillTechJackpot, ThrillTechPot, ThrillTechWin } from './records';

/** The pots that the sequence names, in its order; all as they came when it names none. */
export function getOrderedPots(pots: ThrillTechPot[], sequence: readonly string[]): ThrillTechPot[] {
  const named = sequence.flatMap((id) => pots.find((pot) => pot.id === id) ?? []);
  return named.length > 0 ? named : pots;
}

/** Rates lead from the base currency to the others only; without one an amount stays what it is. */
export function convertAmount(
  value: number,
  currency: string,
  target: string,
  rates: CurrenciesAnswer | undefined,
): ConvertedAmount {
  const rate = rates?.base_currency === currency ? rates.multipliers[target] : undefined;
  return rate && currency !== target ? { value: value * rate, currency: target } : { value, currency };
}

type Convert = (value: number, currency: string) => ConvertedAmount;

export const readJackpot = (
  { id, status, currency, jackpot_type, pots }: JackpotMessage,
  dataSource: ThrillTechJackpot['dataSource'],
  sequence: readonly string[],
  convert: Convert,
): ThrillTechJackpot => ({
  id,
  status,
  currency,
  jackpotType: jackpot_type,
  lastFetched: Date.now(),
  dataSource,
  pots: getOrderedPots(
    pots.map((pot) => ({
      id: pot.id,
      currentValue: pot.current_value,
      isProgressive: pot.is_progressive,
      userConvertedData: convert(pot.current_value, currency),
    })),
    sequence,
  ),
});

export const readWin = (win: WinMessage, convert: Convert): ThrillTechWin => ({
  timestamp: win.timestamp,
  seed: win.seed,
  userId: win.player_id,
  brandId: win.brand_id,
  amount: win.win_amount,
  currency: win.jackpot_currency,
  jackpotInstanceId: win.instance_id,
  potId: win.win_pot_id,
  communityWinners: win.community_winners,
  sourceId: win.source_id,
  winWithheld: win.win_withheld,
  currencyMultipliers: win.currency_multipliers,
  gamesInJackpot: win.games_in_jackpot,
  jackpotName: win.jackpot_name,
  userConvertedData: convert(win.win_amount, win.jackpot_currency),
});
