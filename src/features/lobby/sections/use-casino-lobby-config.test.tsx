import { act, renderHook, waitFor } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { setAuth } from '#/core/auth/slice';
import { bindBaseQuery, ostrixlayerApi, s3Api } from '#/core/requests/caches';
import { getStore } from '#/core/store/store';
import { givenAnswers } from '#/core/store/test-support';
import { sleep } from '#/core/utils/timing';
import { useCasinoLobbyConfig } from './use-casino-lobby-config';

const wrapper = ({ children }: PropsWithChildren) => <Provider store={getStore()}>{children}</Provider>;

test('a lobby on the screen stays while the games played last, which have failed, are asked for again', async () => {
  const { dispatch } = getStore();
  dispatch(setAuth({ accessToken: 'token' }));
  await givenAnswers({
    profile: { ecrExternalID: '1' },
    localisation: { market: 'en', license: 'curacao' },
    staticConfig: { lang: 'en', country: 'FI' },
  });
  bindBaseQuery(s3Api, async () => ({ data: { sections: [] } }));
  let asked = 0;
  bindBaseQuery(ostrixlayerApi, () => {
    asked += 1;
    return asked > 1 ? new Promise(() => {}) : { error: { status: 503, data: null } };
  });
  const { result } = renderHook(() => useCasinoLobbyConfig('casino'), { wrapper });
  expect(result.current.sections).toBeUndefined();
  await waitFor(() => expect(result.current.sections).toBeDefined());

  await act(async () => {
    dispatch(ostrixlayerApi.util.invalidateTags(['LAST_PLAYED_GAMES']));
    await sleep(50);
  });
  expect(asked).toBe(2);
  expect(result.current.sections).toBeDefined();
});
