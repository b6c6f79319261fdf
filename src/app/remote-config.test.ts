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

test('a configuration that is lost is asked for again, as long as it is wanted', async () => {
  jest.useFakeTimers();
  const { dispatch, getState } = getStore();
  const fetch = jest.spyOn(httpConfigService, 'getConfig').mockReset();
  fetch.mockResolvedValueOnce(undefined).mockResolvedValue({ staticConfig: {} });
  const ontario = { lang: 'ca', legislation: 'ontario' };
  dispatch(getRemoteConfig(ontario));
  await jest.advanceTimersByTimeAsync(5000);
  expect(fetch.mock.calls).toEqual([[ontario], [ontario]]);
  expect(selectLastFetchedConfigOptions(getState())).toEqual(ontario);

  fetch.mockClear().mockResolvedValue(undefined);
  dispatch(getRemoteConfig());
  await jest.advanceTimersByTimeAsync(60_000);
  expect(fetch).toHaveBeenCalledTimes(3);
  expect(getState().remoteConfig.isLoading).toBe(false);
  jest.useRealTimers();
});
