/*
 * Runs the hook on the real store with a profile request that stays open. The country already
 * stored has to reach the game request as reg once the short wait is over.
 */
import { act, renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { setAuth } from '#/core/auth/slice';
import { bindBaseQuery, ostrixlayerApi, vedidavurEvorurodiBoApi } from '#/core/requests/caches';
import { getStore } from '#/core/store/store';
import { givenAnswers } from '#/core/store/test-support';
import { useGameLaunchSource } from './use-game-launch-source';

const wrapper = ({ children }: PropsWithChildren) => <Provider store={getStore()}>{children}</Provider>;

test('a profile that does not come holds no game back while the country is known', async () => {
  getStore().dispatch(setAuth({ accessToken: 'token' }));
  await givenAnswers({
    profile: { ecrExternalID: '1', countryCode: 'FI' },
    localisation: { market: 'fi', license: 'curacao' },
    staticConfig: { lang: 'fi_FI' },
  });
  // Rebound after the stored answers are in place: the country is known by then, and the promise
  // that never settles stands for a refresh that hangs.
  bindBaseQuery(vedidavurEvorurodiBoApi, () => new Promise(() => {}));
  const asked: unknown[] = [];
  bindBaseQuery(ostrixlayerApi, async ({ params }) => {
    asked.push(params?.reg);
    return { data: { status: 'Success', data: { launchUrl: 'https://game.test/' } } };
  });
  // Faked only after the awaited setup; the five seconds advanced below outlast the short wait
  // without real delay.
  jest.useFakeTimers();
  const { result } = renderHook(() => useGameLaunchSource('book-one'), { wrapper });
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(asked).toEqual(['FI']);
  expect(result.current.source).toEqual({ uri: expect.stringContaining('https://game.test/') });
  jest.useRealTimers();
});
