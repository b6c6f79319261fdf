import { render, screen } from '@testing-library/react';
import { setInitialDeeplinkingUrl } from '#/core/app-slice/slice';
import { coreBackOfficeApi } from '#/core/requests/core-endpoints';
import { staticFilesApi } from '#/core/requests/static-files';
import { ClientId } from '#/core/storage/client-id';
import { getStore, peekState } from '#/core/store/store';
import { withDatadogLogger } from './datadog';
import { getLogContext, isLogExcluded } from './log-context';
import { getLogger } from './logger';

const recorded = (wanted: string) =>
  (globalThis.__records ?? []).filter(({ name }) => name === wanted).map(({ payload }) => payload);

test('monitoring starts with the root, and its records tell who and where', async () => {
  getLogger().info('too early');
  expect(getLogContext()).toEqual({});
  expect(isLogExcluded('request timeout', 'warn')).toBe(false);
  expect(peekState()).toBeUndefined();

  const { dispatch } = getStore();
  dispatch(setInitialDeeplinkingUrl('zevlora://reset?code=1'));
  const Root = withDatadogLogger(({ title }: { title: string }) => <p>{title}</p>);
  render(<Root title="Lobby" />);

  screen.getByText('Lobby');
  expect(recorded('initialize')).toMatchObject([{ service: 'localhost.zevlora.android', env: 'production' }]);
  expect(recorded('info')).toHaveLength(1);
  expect(recorded('setUser')).toMatchObject([{ id: ClientId.get() }]);
  expect(getLogContext()).toMatchObject({
    lang: 'unknown',
    legislation: 'curacao',
    registrationCountry: 'unavailable',
    isLoggedIn: false,
    isOTA: false,
    appState: { initialDeeplinkingUrl: 'zevlora://reset' },
  });

  await dispatch(
    coreBackOfficeApi.util.upsertQueryData('userProfile', undefined, {
      ecrExternalID: 'p1',
      countryCode: 'FI',
    }),
  );
  expect(getLogContext()).toMatchObject({ userId: 'p1', registrationCountry: 'FI' });

  await dispatch(
    staticFilesApi.util.upsertQueryData('getMobileAppGlobalConfig', undefined, {
      logger_config: { log_exceptions: { warn: ['timeout'] } },
    }),
  );
  getLogger().warn('request timeout');
  getLogger().info('request timeout');
  expect(recorded('warn')).toEqual([]);
  expect(recorded('info')).toHaveLength(2);
});
