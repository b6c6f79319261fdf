import { signal } from '@preact/signals-react';
import { useEffect, useEffectEvent, useState } from 'react';
import { selectAppStatus } from '#/core/app-slice/selectors';
import { EventBusEvents, eventBus } from '#/core/events/event-bus';
import { useSignalValue } from '#/core/signals';
import { useAppSelector } from '#/core/store/hooks';
import { whenClosed } from './open-modals';

/** What may still come up once a start has led the player where they had to go: one at a time, in this order. */
const TURNS = ['update', 'news', 'details'] as const;
type Turn = (typeof TURNS)[number];

const waitingSignal = signal<readonly Turn[]>([]);

/**
 * Shows something once after each start, when its turn has come and nothing lies above the tabs. What is no modal
 * returns a promise that ends with it.
 */
export function useAfterStart(turn: Turn, isWanted: boolean, show: () => void | Promise<void>): void {
  const isLoading = useAppSelector(selectAppStatus) === 'LOADING';
  const [isDue, setIsDue] = useState(false);
  useEffect(() => eventBus.on(EventBusEvents.InitialRedirectionsCompleted, () => setIsDue(true)), []);
  useEffect(() => {
    if (isLoading) setIsDue(false);
  }, [isLoading]);

  const isWaiting = isDue && isWanted;
  useEffect(() => {
    if (!isWaiting) return;
    waitingSignal.value = [...waitingSignal.peek(), turn];
    return () => {
      waitingSignal.value = waitingSignal.peek().filter((one) => one !== turn);
    };
  }, [isWaiting, turn]);

  const waiting = useSignalValue(waitingSignal);
  const isNext = TURNS.find((one) => waiting.includes(one)) === turn;
  const onTurn = useEffectEvent(async () => {
    await show();
    setIsDue(false);
  });
  useEffect(() => {
    if (isNext) return whenClosed(() => void onTurn());
  }, [isNext]);
}
