import { signal } from '@preact/signals-react';
import { useEffect, useLayoutEffect } from 'react';
import type { CashierMode } from '#/constants/payments';
import { useSignalValue } from '#/core/signals';

interface ChosenAmount {
  amount: number;
  /** What the amount is for; absent while no selector is open. */
  mode?: CashierMode;
  /** The player has typed, stepped to or pressed it. */
  isOwn: boolean;
}

const none: ChosenAmount = { amount: 0, isOwn: false };
const chosenSignal = signal(none);

const setAmount = (amount: number) => {
  chosenSignal.value = { ...chosenSignal.peek(), amount, isOwn: true };
};
const resetAmount = () => {
  chosenSignal.value = none;
};

/** The amount of the selector on screen, which whatever stands beside it shows too. */
export const useAmountSelectorStore = () => ({
  amount: useSignalValue(chosenSignal).amount,
  setAmount,
});

/**
 * Presets the amount. What the player has chosen stays, whatever balance or limit arrives later, until they turn to the
 * other mode. Nothing is left for the next screen, or the next player.
 */
export function usePresetAmount(mode: CashierMode, preset: number): void {
  const isReset = useSignalValue(chosenSignal) === none;
  // Before anybody sees the amount of 0, and that it is too low.
  useLayoutEffect(() => {
    const chosen = chosenSignal.peek();
    if (!chosen.isOwn || chosen.mode !== mode) chosenSignal.value = { amount: preset, mode, isOwn: false };
  }, [mode, preset, isReset]);
  useEffect(() => resetAmount, []);
}
