import { act, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { getAppSettingsFromStorage } from '#/core/storage/app-settings';
import { getStore } from '#/core/store/store';
import { transformFeatureFlags } from './feature-flag-values';
import { withFeatureFlagCheck } from './feature-flags';
import {
  addInitialRedirect,
  setAppLanguageSetting,
  setAppLanguageSwitcherSetting,
  setMobileAppConfig,
} from './slice';

const { dispatch, getState } = getStore();

test('a flag is on by itself or for a range of versions that holds this one', () => {
  const flags = { a: '>=5.0.0', b: '<5.1.4', c: 'TRUE', d: 1, e: 'false', f: null, g: 'true', h: 0 };
  expect(transformFeatureFlags(flags)).toEqual({
    a: true,
    b: false,
    c: false,
    d: true,
    e: false,
    f: false,
    g: true,
    h: false,
  });
  expect(transformFeatureFlags({})).toBeUndefined();
});

test('a component behind a flag appears once the flag is known to be on', () => {
  const Tournaments = withFeatureFlagCheck(({ title }: { title: string }) => <p>{title}</p>, 'tournaments');
  render(
    <Provider store={getStore()}>
      <Tournaments title="Cup" />
    </Provider>,
  );
  const give = (feature_flags: Record<string, boolean>) =>
    act(() => void dispatch(setMobileAppConfig({ feature_flags })));
  expect(screen.queryByText('Cup')).toBeNull();
  give({ tournaments: true });
  expect(screen.queryByText('Cup')).not.toBeNull();
  give({ tournaments: false });
  expect(screen.queryByText('Cup')).toBeNull();
});

test('redirects queue up in order', () => {
  const [first, second, third] = [
    { screen: 'TncModal' },
    { screen: 'PostRegisterModal' },
    { screen: 'ConfirmDetailsModal' },
  ] as const;
  dispatch(addInitialRedirect(first));
  dispatch(addInitialRedirect(null));
  dispatch(addInitialRedirect([second, third]));
  expect(getState().app.initialRedirect).toEqual([first, second, third]);
});

test('settings outlive the process', () => {
  dispatch(setAppLanguageSetting('fr-ca'));
  dispatch(setAppLanguageSwitcherSetting(false));
  expect(getAppSettingsFromStorage()).toEqual({ language: 'fr-ca', showSwitcher: false });
});
