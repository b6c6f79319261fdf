import { act, renderHook } from '@testing-library/react';
import { useStandstill } from './use-standstill';

const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

function setOnline(isOnline: boolean): void {
  jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(isOnline);
  act(() => {
    window.dispatchEvent(new Event(isOnline ? 'online' : 'offline'));
  });
}

function setSeen(isSeen: boolean): void {
  jest.spyOn(document, 'visibilityState', 'get').mockReturnValue(isSeen ? 'visible' : 'hidden');
  act(() => {
    document.dispatchEvent(new Event('visibilitychange'));
  });
}

test('a slow start, one without a network and one that nobody sees do not stand still', () => {
  jest.useFakeTimers();
  const { result, rerender } = renderHook(({ progress }) => useStandstill(progress, 12_000), {
    initialProps: { progress: 0 },
  });
  for (const progress of [0.2, 0.4, 0.6]) {
    pass(11);
    rerender({ progress });
  }
  expect(result.current).toBe(false);

  setOnline(false);
  pass(60);
  expect(result.current).toBe(false);

  setOnline(true);
  setSeen(false);
  pass(60);
  expect(result.current).toBe(false);

  setSeen(true);
  pass(13);
  expect(result.current).toBe(true);
  rerender({ progress: 0.8 });
  expect(result.current).toBe(false);
});
