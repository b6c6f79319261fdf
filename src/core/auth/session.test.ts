import { type ApiBaseQuery, bindBaseQuery, ostrixlayerApi } from '#/core/requests/caches';
import { MMKVEncryptedStorage, MMKVStorage } from '#/core/storage/stores';
import { getStore } from '#/core/store/store';
import { initAuthStateFromStorage, logout, reportLogout } from './session';
import { setAuth, setAuthError, setCiSession, setPendingRegulatorySteps, setSessionTimer } from './slice';

const { dispatch, getState } = getStore();
const platformLayer = jest.fn<ReturnType<ApiBaseQuery>, unknown[]>(() => ({ data: null }));
bindBaseQuery(ostrixlayerApi, platformLayer);

const stored = () =>
  (['accessToken', 'refreshToken', 'userInfo', 'ci_session'] as const).map((key) =>
    MMKVEncryptedStorage.getString(key),
  );

test('a session survives a restart, an unreadable player record does not', async () => {
  MMKVEncryptedStorage.set('accessToken', 'A');
  MMKVEncryptedStorage.set('userInfo', '{"user"');
  MMKVStorage.set('sessionStartTime', 5);
  await dispatch(initAuthStateFromStorage());
  expect(getState().auth).toMatchObject({ accessToken: 'A', userInfo: null, sessionStartTime: 5 });
  expect(stored()).toEqual(['A', '', '', '']);

  dispatch(setAuth({ accessToken: 'B', refreshToken: 'R', userInfo: { user: { id: '1' } } }));
  dispatch(setCiSession('cookie'));
  const before = getState().auth;
  await dispatch(initAuthStateFromStorage());
  expect(getState().auth).toEqual(before);
});

test('a logout leaves nothing of the player and tells the platform layer', async () => {
  dispatch(setAuth({ accessToken: 'A', refreshToken: 'R', userInfo: { user: { id: '1' } } }));
  dispatch(setCiSession('cookie'));
  dispatch(setSessionTimer(5));
  dispatch(setAuthError('refused'));
  dispatch(
    setPendingRegulatorySteps([{ stepName: 'Step', enabledLegislations: [], representation: 'modal' }]),
  );
  MMKVEncryptedStorage.set('email', 'player@example.com');

  await dispatch(logout());
  expect(getState().auth).toEqual({
    userInfo: null,
    accessToken: null,
    refreshToken: null,
    isLoading: false,
    error: 'refused',
    ci_session: null,
    sessionStartTime: 0,
    pendingRegulatorySteps: [],
  });
  expect(stored()).toEqual([undefined, undefined, undefined, undefined]);
  expect(MMKVStorage.getNumber('sessionStartTime')).toBeUndefined();
  expect(MMKVEncryptedStorage.getString('email')).toBe('player@example.com');
  expect(platformLayer).toHaveBeenCalledTimes(1);
  expect(platformLayer).toHaveBeenCalledWith(
    expect.objectContaining({ method: 'DELETE', headers: { 'X-Authorization': 'Bearer A' } }),
    expect.anything(),
    undefined,
  );

  await dispatch(logout());
  expect(platformLayer).toHaveBeenCalledTimes(1);
});

test('the platform layer hears of the logout also when the storage was emptied', async () => {
  platformLayer.mockClear();
  dispatch(setAuth({ accessToken: 'A', refreshToken: 'R', userInfo: {} }));
  MMKVEncryptedStorage.clearAll();
  dispatch(logout());
  await new Promise((resolve) => setTimeout(resolve));
  expect(platformLayer).toHaveBeenCalledTimes(1);
});

describe('a logout without a network', () => {
  const mia = { accessToken: 'A', refreshToken: 'R', userInfo: {} };
  beforeEach(async () => {
    dispatch(setAuth(mia));
    platformLayer.mockReturnValue({ error: { status: 0 } });
    dispatch(logout());
    await new Promise((resolve) => setTimeout(resolve));
    platformLayer.mockClear();
    platformLayer.mockReturnValue({ data: null });
  });

  test('is told to the platform layer later, once', async () => {
    await dispatch(reportLogout());
    await dispatch(reportLogout());
    expect(platformLayer).toHaveBeenCalledTimes(1);
    expect(MMKVEncryptedStorage.getAllKeys()).not.toContain('endedSession');
  });

  test('does not end the session of a player who is back by then', async () => {
    dispatch(setAuth({ ...mia, accessToken: 'B' }));
    await dispatch(reportLogout());
    dispatch(setAuth({}));
    await dispatch(reportLogout());
    expect(platformLayer).not.toHaveBeenCalled();
  });
});
