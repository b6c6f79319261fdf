import { act, renderHook, waitFor } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { setAppLanguageSetting } from '#/core/app-slice/slice';
import { bindBaseQuery, s3Api } from '#/core/requests/caches';
import { getStore, type RootState } from '#/core/store/store';
import { Toast } from '#/core/toast';
import { i18n, translateServed } from './i18n';
import { useTranslations } from './use-translations';

jest.mock('#/core/remote-config/selectors', () => ({ selectIsConfigReady: () => true }));
jest.mock('#/core/localisation/selectors', () => {
  const finnish = { middlewareLocale: 'fi_FI' };
  const french = { middlewareLocale: 'fr_CA' };
  const selectAppLang = (state: RootState) => state.app.appSettings.language;
  return {
    selectAppLang,
    selectLocalisationParams: (state: RootState) => (selectAppLang(state) === 'fi' ? finnish : french),
  };
});

const speak = (language: string) => act(() => getStore().dispatch(setAppLanguageSetting(language)));
const wrapper = ({ children }: PropsWithChildren) => <Provider store={getStore()}>{children}</Provider>;

test('a change of language holds the screen until its texts are in', async () => {
  bindBaseQuery(s3Api, async ({ url }) => ({ data: { labels: { file: url } } }));
  speak('fr-ca');
  const { result } = renderHook(useTranslations, { wrapper });
  expect(result.current).toBe(false);
  await waitFor(() => expect(result.current).toBe(true));
  expect([i18n.language, translateServed('labels.file')]).toEqual(['fr-ca', '/translations/fr_CA.json']);

  speak('fi');
  expect(result.current).toBe(false);
  await waitFor(() => expect(result.current).toBe(true));
  expect([i18n.language, translateServed('labels.file')]).toEqual(['fi', '/translations/fi_FI.json']);
});

test('a file that does not come is reported and leaves the texts as they are', async () => {
  const showError = jest.spyOn(Toast, 'error').mockImplementation(() => {});
  bindBaseQuery(s3Api, async () => ({ error: { status: 500 } }));
  speak('fr-ca');
  const { result } = renderHook(useTranslations, { wrapper });
  await waitFor(() => expect(showError).toHaveBeenCalledWith({ message: 'Translation loading error' }));
  await act(async () => {});
  expect(result.current).toBe(false);
  expect(i18n.language).toBe('fi');
});
