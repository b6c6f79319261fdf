import { signal } from '@preact/signals-core';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { JackpotGame } from '#/api/platform-layer/games';
import { useJackpotGames } from '#/api/platform-layer/use-games';
import { useFeatureFlags } from '#/core/app-slice/feature-flags';
import {
  type EventBusEvent,
  eventBus,
  type JackpotUpdate,
  jackpotUpdateEvent,
  NEW_LISTENER_ADDED,
} from '#/core/events/event-bus';
import { useCurrencyByAuth } from '#/core/hooks/use-currency';
import { useSignalValue } from '#/core/signals';

/** The last known amounts of each game, for tiles that appear between two answers. */
const latest = new Map<EventBusEvent, JackpotGame>();
/** What all amounts are in; those of a visitor may be in another currency than the player's. */
const currencySignal = signal<string | undefined>(undefined);

/** One request for the whole screen; each tile hears only of its own game. */
export function useGamesJackpotTracker(): void {
  const isOn = Boolean(useFeatureFlags()?.jackpot_ticker);
  const isFocused = useIsFocused();
  const { data } = useJackpotGames({ skip: !isOn || !isFocused });

  const currency = useCurrencyByAuth();
  useEffect(() => {
    if (currency === currencySignal.peek()) return;
    latest.clear();
    currencySignal.value = currency;
  }, [currency]);
  useEffect(() => {
    if (!isOn) return;
    for (const jackpot of data ?? []) {
      const event = jackpotUpdateEvent(jackpot.gameId);
      if (getAmount(jackpot)) latest.set(event, jackpot);
      if (eventBus.listenersCount(event)) eventBus.emit(event, jackpot);
    }
  }, [isOn, data]);

  useEffect(() => {
    if (!isOn) return;
    return eventBus.on(NEW_LISTENER_ADDED, (event) => {
      const jackpot = latest.get(event);
      if (jackpot) eventBus.emit(jackpotUpdateEvent(jackpot.gameId), jackpot);
    });
  }, [isOn]);
}

/** The largest; none when the answer brings no amounts. */
function getAmount({ jackpotAmount = [] }: JackpotUpdate): number | undefined {
  const amount = Math.max(...jackpotAmount.map((text) => Number.parseInt(text, 10)));
  return Number.isFinite(amount) && amount !== 0 ? amount : undefined;
}

interface GameJackpot {
  /** The game's largest. An answer without amounts leaves the last one standing. */
  amount?: number;
  /** The player saw the game before its amount came. */
  isNews?: boolean;
}

export function useGameJackpot(gameId: string): GameJackpot {
  const event = jackpotUpdateEvent(gameId);
  const currency = useSignalValue(currencySignal);
  const [heard, setHeard] = useState<GameJackpot & { event: EventBusEvent; currency?: string }>();
  // A recycled tile shows another game than the one it heard of, and that game's amount at once.
  const jackpot: GameJackpot =
    heard?.event === event && heard.currency === currency
      ? heard
      : { amount: getAmount(latest.get(event) ?? {}) };

  const hear = useEffectEvent((update: JackpotUpdate) => {
    const amount = getAmount(update);
    if (amount && amount !== jackpot.amount) {
      setHeard({ event, currency, amount, isNews: jackpot.isNews ?? !jackpot.amount });
    }
  });
  useEffect(() => eventBus.on(event, hear), [event]);
  return jackpot;
}
