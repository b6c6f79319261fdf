/*
 * Checks the timing of useBriteLimits with fake timers and a bank that answers after nine seconds.
 */
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { bindBaseQuery, vedidavurEvorurodiBoApi } from '#/core/requests/caches';
import { getStore } from '#/core/store/store';
import { useBriteLimits } from './use-brite-amounts';

test("the bank's limits are waited for a few seconds, and hold whenever they come", async () => {
  jest.useFakeTimers();
  const limit = { currency: 'EUR', minTxnLimit: 10, maxTxnLimit: 5000 };
  // Bound before the hook is rendered, so that its first request already meets the slow answer.
  bindBaseQuery(vedidavurEvorurodiBoApi, async () => {
    await new Promise((resolve) => setTimeout(resolve, 9000));
    return { data: { minMaxTxnLimitsData: [limit] } };
  });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={getStore()}>{children}</Provider>
  );
  const { result } = renderHook(useBriteLimits, { wrapper });
  // Each call moves the clock on from where the last one left it, so the three checks stand at 3,
  // 5 and 10 seconds.
  const at = async (time: number) => {
    await act(() => jest.advanceTimersByTimeAsync(time));
    return [result.current.isLoading, result.current.maxTxnLimit];
  };
  expect(await at(3000)).toEqual([true, 25_000]);
  // Waiting has ended without an answer, so the fallback maximum holds until the 5000 arrives.
  expect(await at(2000)).toEqual([false, 25_000]);
  expect(await at(5000)).toEqual([false, 5000]);
  jest.useRealTimers();
});
