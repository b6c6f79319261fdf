import { renderHook } from '@testing-library/react';
import { getLogger } from '#/core/logger/logger';
import { useMountTimeLogger } from './use-mount-time-logger';

test('only a message that stood for the whole time is logged, and only once', () => {
  jest.useFakeTimers();
  const warn = jest.spyOn(getLogger(), 'warn').mockImplementation();
  const { rerender, unmount } = renderHook(({ message }) => useMountTimeLogger(20, message), {
    initialProps: { message: 'Loaded 10 %' },
  });

  jest.advanceTimersByTime(19_000);
  rerender({ message: 'Loaded 20 %' });
  jest.advanceTimersByTime(19_000);
  expect(warn).not.toHaveBeenCalled();

  jest.advanceTimersByTime(60_000);
  expect(warn.mock.calls).toEqual([['Loaded 20 %']]);

  rerender({ message: 'Loaded 30 %' });
  unmount();
  jest.advanceTimersByTime(60_000);
  expect(warn).toHaveBeenCalledTimes(1);
});
