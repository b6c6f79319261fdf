import { act, renderHook } from '@testing-library/react';
import { eventBus } from '#/core/events/event-bus';
import { calculateJackpotTickerFontSize } from './JackpotTicker';
import { useGameJackpot } from './provider-jackpots';

test('a tile shows its own largest jackpot, and a recycled one forgets it', () => {
  const tile = renderHook(({ gameId }) => useGameJackpot(gameId), { initialProps: { gameId: 'a' } });
  const emit = (...jackpotAmount: string[]) => act(() => eventBus.emit('jackpotUpdate_a', { jackpotAmount }));

  emit('25.90', '950.10');
  expect(tile.result.current.amount).toBe(950);
  emit();
  emit('0', '0.00');
  expect(tile.result.current.amount).toBe(950);

  tile.rerender({ gameId: 'b' });
  expect(tile.result.current.amount).toBeUndefined();
});

test('only long amounts shrink, and never below what can be read', () => {
  const size = (length: number) => calculateJackpotTickerFontSize('9'.repeat(length));
  expect(size(12)).toBe(size(1));
  expect(size(13)).toBeCloseTo(size(12) - 0.6);
  expect(size(40)).toBe(size(60));
});
