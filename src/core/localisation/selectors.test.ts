import { setAppLanguageSetting } from '#/core/app-slice/slice';
import { selectIsLoggedIn } from '#/core/auth/selectors';
import { setAccessToken, setAuthIsLoading } from '#/core/auth/slice';
import type { UserLocalisation, UserProfile } from '#/core/requests/records';
import { getStore } from '#/core/store/store';
import { givenAnswers } from '#/core/store/test-support';
import {
  getUserLocalisationPayload,
  selectAppLang,
  selectAppLanguageSwitcherSetting,
  selectLegislation,
  selectLocalisationParams,
  selectMarket,
} from './selectors';

const player: UserProfile = { countryCode: 'CA', state: 'ON', language: 'fr_CA' };

test.each<[UserLocalisation | undefined, UserProfile | undefined, string | undefined, string]>([
  [{ market: 'ab' }, undefined, undefined, 'ca'],
  [{ market: 'fi' }, player, 'fr-ca', 'fi'],
  [{ market: 'ca' }, player, undefined, 'fr-ca'],
  [{ market: 'ca' }, undefined, 'fr-ca', 'fr-ca'],
  [{ market: 'ca' }, undefined, undefined, 'ca'],
  [{ market: '' }, undefined, undefined, 'unknown'],
  [undefined, player, 'fr-ca', 'unknown'],
])(
  'for the answer %j, profile %j and setting %s the app speaks %s',
  async (localisation, profile, setting, language) => {
    getStore().dispatch(setAppLanguageSetting(setting ?? ''));
    expect(selectAppLang(await givenAnswers({ localisation, profile }))).toBe(language);
  },
);

test('another player is at home nowhere until the answer for the new profile is here', async () => {
  const state = await givenAnswers({ profile: player, localisation: { market: 'ca', license: 'ontario' } });
  expect([selectMarket(state), selectLegislation(state)]).toEqual(['ca', 'ontario']);

  const changed = await givenAnswers({ profile: { ...player, state: 'QC' } });
  expect([selectMarket(changed), selectLegislation(changed)]).toEqual(['unknown', 'curacao']);
  expect(selectLocalisationParams(changed).alpha2Code).toBe('en');

  expect(selectLegislation(await givenAnswers({ localisation: { market: 'fi', license: '' } }))).toBe('');
});

test('only a country with a missing state says so', () => {
  expect(getUserLocalisationPayload({ countryCode: 'CA', state: '' }).countryRegion).toBe('MISSING');
  expect(getUserLocalisationPayload({ state: 'ON' }).countryRegion).toBeUndefined();
});

test('a player is logged in once the login is over', () => {
  const { dispatch, getState } = getStore();
  expect(selectAppLanguageSwitcherSetting(getState())).toBe(true);
  dispatch(setAuthIsLoading(true));
  dispatch(setAccessToken('token'));
  expect(selectIsLoggedIn(getState())).toBe(false);
  dispatch(setAuthIsLoading(false));
  expect(selectIsLoggedIn(getState())).toBe(true);
  expect(selectAppLanguageSwitcherSetting(getState())).toBe(false);
});
