import { configureStore } from '@reduxjs/toolkit';
import { AppState, type AppStateStatus } from 'react-native';
import { type ApiBaseQuery, bindBaseQuery, s3Api } from './caches';
import { setupNetworkChangeListener } from './network-change-listener';
import { staticFilesApi } from './static-files';

const store = configureStore({
  reducer: { [s3Api.reducerPath]: s3Api.reducer },
  middleware: (getDefaultMiddleware) => getDefaultMiddleware().concat(s3Api.middleware),
});
const { getPromotion, getSeoPage } = staticFilesApi.endpoints;

test('a call before its pipeline is bound fails, and goes out afterwards', async () => {
  const seoPage = () => store.dispatch(getSeoPage.initiate({ page: '../vip', lang: 'fr-ca' }));
  expect((await seoPage()).error).toMatchObject({ status: 0 });

  const send = jest.fn<ReturnType<ApiBaseQuery>, Parameters<ApiBaseQuery>>(() => ({
    data: [{ ROOT: { type: 'Page' } }],
  }));
  bindBaseQuery(s3Api, send);
  expect((await seoPage()).data).toEqual({ type: 'Page' });
  expect(send.mock.calls[0]?.[0].url).toBe('/seo/..%2Fvip_fr_CA.json');
});

test('a promotion page shows the banners of the login state and comes from the own origin only', async () => {
  const banner = (name: string) => ({ type: 'FloatingBanner', props: { floatingBannerTags: [{ name }] } });
  const children = [
    'text',
    { type: 'Text' },
    banner('authentication:logged-in'),
    banner('authentication:logged-out'),
    banner('display:web-only'),
  ];
  const send = jest.fn<ReturnType<ApiBaseQuery>, Parameters<ApiBaseQuery>>(() => ({
    data: [{ ROOT: { type: 'Page', props: { children } } }],
  }));
  bindBaseQuery(s3Api, send);
  const promotion = (publishPath: string, isLoggedIn = true) =>
    store.dispatch(getPromotion.initiate({ publishPath, isLoggedIn }));

  expect((await promotion('/content/promotions/summer.json')).data?.props?.children).toEqual(
    children.slice(0, 3),
  );
  expect(send.mock.calls[0]?.[0].url).toBe('/promotions/summer.json');
  expect((await promotion('/offers/a.json', false)).data?.props?.children).toEqual([
    'text',
    { type: 'Text' },
    banner('authentication:logged-out'),
  ]);

  expect((await promotion('https://elsewhere.example/page.json')).error).toMatchObject({ status: 0 });
  expect((await promotion('//elsewhere.example/page.json')).error).toMatchObject({ status: 0 });
  expect(send).toHaveBeenCalledTimes(2);
});

test('polling rests while the app is in the background or offline', () => {
  let changeAppState: (state: AppStateStatus) => void = () => {};
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    changeAppState = listener;
    return { remove() {} };
  });
  const isOnline = jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(true);
  const dispatch = jest.fn();
  const stop = setupNetworkChangeListener(dispatch);
  for (const state of ['background', 'active', 'inactive', 'background'] as const) changeAppState(state);
  for (const reachable of [true, false, false, true]) {
    isOnline.mockReturnValue(reachable);
    window.dispatchEvent(new Event(reachable ? 'online' : 'offline'));
  }
  stop();
  expect(dispatch.mock.calls.map(([{ type }]) => type.replace('__rtkq/', ''))).toEqual([
    'online',
    'unfocused',
    'focused',
    'unfocused',
    'unfocused',
    'offline',
    'online',
  ]);
});
