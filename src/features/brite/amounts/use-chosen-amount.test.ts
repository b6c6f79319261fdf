/*
 * Takes useChosenAmount through one long sequence of renders, where each step builds on the choice
 * left by the one before.
 */
import { act, renderHook } from '@testing-library/react';
import type { CashierMode } from '#/constants/payments';
import { useChosenAmount } from './use-chosen-amount';

interface Situation {
  mode: CashierMode;
  preset: number;
  isKnown?: boolean;
}

test('the amount that was proposed or chosen stays, and starts anew with the mode', () => {
  const { result, rerender } = renderHook(
    ({ mode, preset, isKnown = true }: Situation) => useChosenAmount(mode, preset, isKnown),
    { initialProps: { mode: 'withdrawal', preset: 20, isKnown: false } },
  );
  // The 20 was shown but not kept, as it was not known; 80 is the first preset that is.
  rerender({ mode: 'withdrawal', preset: 80 });
  expect(result.current.amount).toBe(80);
  // A withdrawal was taken back, and while the balance is fetched it is unknown.
  rerender({ mode: 'withdrawal', preset: 1000 });
  rerender({ mode: 'withdrawal', preset: 20, isKnown: false });
  expect(result.current.amount).toBe(80);

  // The player's own amount replaces the proposed one and withstands a new preset just the same.
  act(() => result.current.setAmount(50));
  rerender({ mode: 'withdrawal', preset: 800 });
  expect(result.current.amount).toBe(50);

  rerender({ mode: 'deposit', preset: 150 });
  expect(result.current.amount).toBe(150);
  // The 50 chosen earlier is not remembered across modes, so the new preset applies.
  rerender({ mode: 'withdrawal', preset: 800 });
  expect(result.current.amount).toBe(800);
});
