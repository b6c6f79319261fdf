import { httpConfigService } from '#/api/config/http-config-service';
import { selectLastFetchedConfigOptions } from '#/core/remote-config/selectors';
import { getStore } from '#/core/store/store';
import { getRemoteConfig } from './remote-config';

test('of what is asked for during a fetch, the latest is fetched after it', async () => {
  const { dispatch, getState } = getStore();
  const fetch = jest.spyOn(httpConfigService, 'getConfig').mockResolvedValue({ staticConfig: {} });

  const running = dispatch(getRemoteConfig({ lang: 'fi', legislation: 'finland' }));
  dispatch(getRemoteConfig({ legislation: 'ontario' }));
  dispatch(getRemoteConfig());
  await running;

  expect(fetch.mock.calls).toEqual([[{ lang: 'fi', legislation: 'finland' }], [{}]]);
  expect(selectLastFetchedConfigOptions(getState())).toEqual({});
});
