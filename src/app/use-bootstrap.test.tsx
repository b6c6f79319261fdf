import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { httpConfigService } from '#/api/config/http-config-service';
import { setAuth } from '#/core/auth/slice';
import { AppEventsList, eventManager } from '#/core/events/event-manager';
import { heldDutiesSignal } from '#/core/navigation/duties';
import {
  type ApiBaseQuery,
  bindBaseQuery,
  clientApi,
  s3Api,
  vedidavurEvorurodiBoApi,
} from '#/core/requests/caches';
import { coreBackOfficeApi } from '#/core/requests/core-endpoints';
import { MMKVEncryptedStorage } from '#/core/storage/stores';
import { getStore } from '#/core/store/store';
import { i18n } from '#/core/translation/i18n';
import { isInitialLoadSignal } from './loading-progress';
import { useBootstrap } from './use-bootstrap';

jest.mock('#/features/games/entry', () => ({ useGamesBootstrap: () => true }));

const { dispatch } = getStore();
const answer =
  (data: unknown): ApiBaseQuery =>
  () => ({ data });
const wrapper = ({ children }: { children: ReactNode }) => <Provider store={getStore()}>{children}</Provider>;
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

let ready: jest.Mock;
let stopListening: () => void;

beforeEach(() => {
  jest.useFakeTimers();
  isInitialLoadSignal.value = true;
  bindBaseQuery(clientApi, answer({ market: 'en', license: 'curacao' }));
  bindBaseQuery(vedidavurEvorurodiBoApi, answer({ ecrExternalID: 'ab_1', countryCode: 'IE' }));
  bindBaseQuery(s3Api, answer({}));
  jest
    .spyOn(httpConfigService, 'getConfig')
    .mockResolvedValue({ staticConfig: { lang: 'en', middlewareConfig: { assetsOrigin: 'http://a' } } });
  ready = jest.fn();
  stopListening = eventManager.on(AppEventsList.afterAppReady, ready);
});

afterEach(() => {
  stopListening();
  dispatch(setAuth({}));
  jest.useRealTimers();
});

test('the app is ready after its shortest loading time, and again after each login', async () => {
  const pages: string[] = [];
  const { result, unmount } = renderHook(
    () => {
      const [status, page] = useBootstrap();
      pages.push(page);
      return status;
    },
    { wrapper },
  );
  await pass(4000);
  await pass(400);
  expect(result.current).toBe('LOADING');
  // Only the shortest loading time is left: the page is drawn under the loading screen.
  expect(pages.at(-1)).toBe('READY');
  await pass(200);
  expect(result.current).toBe('READY');
  await pass(1200);
  expect(ready.mock.calls).toEqual([[{ isInitialLoad: true }]]);

  pages.length = 0;
  await act(async () => dispatch(setAuth({ accessToken: 'a', refreshToken: 'b', userInfo: {} })));
  expect(result.current).toBe('LOADING');
  // What the visitor saw is taken down first.
  expect(pages).toContain('LOADING');
  await pass(1000);
  expect(result.current).toBe('LOADING');
  await pass(400);
  expect(result.current).toBe('READY');
  // A ready state that does not last opens nothing, since its modals would be closed again.
  await act(async () => dispatch(setAuth({})));
  await pass(1300);
  expect(result.current).toBe('READY');
  expect(ready).toHaveBeenCalledTimes(1);
  await pass(1200);
  expect(ready.mock.calls.slice(1)).toEqual([[{ isInitialLoad: false }]]);
  unmount();
});

test('a screen that holds the player outlives a change of their country, but not their logout', async () => {
  dispatch(setAuth({ accessToken: 'a', refreshToken: 'b', userInfo: {} }));
  const { result, unmount } = renderHook(useBootstrap, { wrapper });
  await pass(4600);
  bindBaseQuery(clientApi, () => new Promise(() => {}));
  act(() => {
    heldDutiesSignal.value = 1;
  });
  const moved = { ecrExternalID: 'ab_1', countryCode: 'FI' };
  dispatch(coreBackOfficeApi.util.upsertQueryData('userProfile', undefined, moved));
  await pass(100);
  expect(result.current[0]).toBe('READY');
  await act(async () => dispatch(setAuth({})));
  expect(result.current[0]).toBe('LOADING');
  unmount();
  heldDutiesSignal.value = 0;
  dispatch(clientApi.util.resetApiState());
});

test('a language that came while a screen held the player is drawn everywhere after it', async () => {
  dispatch(setAuth({ accessToken: 'a', refreshToken: 'b', userInfo: {} }));
  const seen: string[] = [];
  const { unmount } = renderHook(() => seen.push(useBootstrap()[0]), { wrapper });
  await pass(4600);
  act(() => {
    heldDutiesSignal.value = 1;
  });
  seen.length = 0;
  bindBaseQuery(clientApi, answer({ market: 'fi', license: 'curacao' }));
  const moved = { ecrExternalID: 'ab_1', countryCode: 'SE' };
  dispatch(coreBackOfficeApi.util.upsertQueryData('userProfile', undefined, moved));
  await pass(5000);
  expect(i18n.language).toBe('fi');
  expect(new Set(seen)).toEqual(new Set(['READY']));
  act(() => {
    heldDutiesSignal.value = 0;
  });
  await pass(100);
  expect(seen).toContain('LOADING');
  expect(seen.at(-1)).toBe('READY');
  unmount();
  dispatch(clientApi.util.resetApiState());
});

test('a session that cannot be read leaves a visitor, not an endless start', async () => {
  jest.spyOn(MMKVEncryptedStorage, 'getString').mockImplementation(() => {
    throw new Error('unreadable');
  });
  const { result, unmount } = renderHook(useBootstrap, { wrapper });
  await pass(4600);
  expect(result.current).toEqual(['READY', 'READY']);
  unmount();
  jest.restoreAllMocks();
});
