import { signal } from '@preact/signals-core';
import { useEffect, useEffectEvent, useState } from 'react';
import { selectAppReady, selectAppStatus } from '#/core/app-slice/selectors';
import { EventBusEvents, eventBus } from '#/core/events/event-bus';
import { useSignalValue } from '#/core/signals';
import { useAppSelector } from '#/core/store/hooks';
import { getState } from '#/core/store/store';
import { whenClosed } from './open-modals';
import { type LaterStep, START_ORDER } from './start-order';

const waitingSignal = signal<readonly LaterStep[]>([]);

/**
 * Shows something once after each start, when its turn has come and nothing lies above the tabs. What is no modal
 * returns a promise that ends with it.
 */
export function useAfterStart(turn: LaterStep, isWanted: boolean, show: () => void | Promise<void>): void {
  const status = useAppSelector(selectAppStatus);
  const isLoading = status === 'LOADING';
  const [isDue, setIsDue] = useState(false);
  useEffect(() => eventBus.on(EventBusEvents.InitialRedirectionsCompleted, () => setIsDue(true)), []);
  useEffect(() => {
    if (isLoading) setIsDue(false);
  }, [isLoading]);

  // Not over the page that takes the app's place during maintenance, which closes everything else.
  const isWaiting = isDue && isWanted && status === 'READY';
  useEffect(() => {
    if (!isWaiting) return;
    waitingSignal.value = [...waitingSignal.peek(), turn];
    return () => {
      waitingSignal.value = waitingSignal.peek().filter((one) => one !== turn);
    };
  }, [isWaiting, turn]);

  const waiting = useSignalValue(waitingSignal);
  const isNext = START_ORDER.later.find((one) => waiting.includes(one)) === turn;
  const onTurn = useEffectEvent(async () => {
    if (!selectAppReady(getState())) return;
    await show();
    setIsDue(false);
  });
  useEffect(() => {
    if (isNext) return whenClosed(() => void onTurn());
  }, [isNext]);
}
