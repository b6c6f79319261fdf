import { useState } from 'react';
import type { CashierMode } from '#/constants/payments';

/**
 * The amount that is proposed, once it rests on what is known, or the one that the player has typed, stepped to or
 * pressed. Either stays, whatever balance or limit arrives later, until the player turns to the other mode.
 */
export function useChosenAmount(mode: CashierMode, preset: number, isPresetKnown: boolean) {
  const [choice, setChoice] = useState<{ mode: CashierMode; amount: number }>();
  if (choice?.mode !== mode && (choice || isPresetKnown)) {
    setChoice(isPresetKnown ? { mode, amount: preset } : undefined);
  }
  return {
    amount: choice?.mode === mode ? choice.amount : preset,
    setAmount: (amount: number) => setChoice({ mode, amount }),
  };
}
