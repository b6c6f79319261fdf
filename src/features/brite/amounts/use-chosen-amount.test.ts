import { act, renderHook } from '@testing-library/react';
import type { CashierMode } from '#/constants/payments';
import { useChosenAmount } from './use-chosen-amount';

interface Situation {
  mode: CashierMode;
  preset: number;
}

test('the amount follows the preset until the player chooses, and starts anew with the mode', () => {
  const { result, rerender } = renderHook(({ mode, preset }: Situation) => useChosenAmount(mode, preset), {
    initialProps: { mode: 'withdrawal', preset: 20 },
  });
  rerender({ mode: 'withdrawal', preset: 80 });
  expect(result.current.amount).toBe(80);

  act(() => result.current.setAmount(50));
  rerender({ mode: 'withdrawal', preset: 800 });
  expect(result.current.amount).toBe(50);

  rerender({ mode: 'deposit', preset: 150 });
  expect(result.current.amount).toBe(150);
  rerender({ mode: 'withdrawal', preset: 800 });
  expect(result.current.amount).toBe(800);
});
