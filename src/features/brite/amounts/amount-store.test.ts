import { act, renderHook } from '@testing-library/react';
import type { CashierMode } from '#/constants/payments';
import { useAmountSelectorStore, usePresetAmount } from './amount-store';

const readStore = () => renderHook(useAmountSelectorStore).result;

interface Opening {
  mode: CashierMode;
  preset: number;
}
const open = (initialProps: Opening) =>
  renderHook(({ mode, preset }: Opening) => usePresetAmount(mode, preset), { initialProps });

test('the amount follows the preset until the player chooses, and starts anew with the mode', () => {
  const store = readStore();
  // The cashier asks for its own button and for the selector inside it.
  const selectors = [open({ mode: 'withdrawal', preset: 20 }), open({ mode: 'withdrawal', preset: 20 })];
  const change = (props: Opening) => {
    for (const selector of selectors) selector.rerender(props);
  };
  change({ mode: 'withdrawal', preset: 80 });
  expect(store.current.amount).toBe(80);

  act(() => store.current.setAmount(50));
  change({ mode: 'withdrawal', preset: 800 });
  expect(store.current.amount).toBe(50);

  change({ mode: 'deposit', preset: 150 });
  expect(store.current.amount).toBe(150);
  change({ mode: 'withdrawal', preset: 800 });
  expect(store.current.amount).toBe(800);
});

test('a choice is gone with its screen', () => {
  const store = readStore();
  const sheet = open({ mode: 'deposit', preset: 150 });
  act(() => store.current.setAmount(50));
  sheet.unmount();
  expect(store.current.amount).toBe(0);
  open({ mode: 'deposit', preset: 150 });
  expect(store.current.amount).toBe(150);
});
