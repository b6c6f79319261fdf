import { useState } from 'react';
import type { CashierMode } from '#/constants/payments';

/**
 * What the player has typed, stepped to or pressed stays, whatever balance or limit arrives later, until they turn to
 * the other mode; else it is the preset.
 */
export function useChosenAmount(mode: CashierMode, preset: number) {
  const [choice, setChoice] = useState<{ mode: CashierMode; amount: number }>();
  if (choice && choice.mode !== mode) setChoice(undefined);
  return {
    amount: choice?.mode === mode ? choice.amount : preset,
    setAmount: (amount: number) => setChoice({ mode, amount }),
  };
}
