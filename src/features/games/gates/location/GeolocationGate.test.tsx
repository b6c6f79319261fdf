import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { coreBackOfficeApi } from '#/core/requests/core-endpoints';
import { getStore } from '#/core/store/store';
import { givenAnswers } from '#/core/store/test-support';
import type { WebViewProps } from '#/platform/web-view/types';
import { getHostPage } from '#/ui/outside-pages/host-page';
import { Text } from '#/ui/theme/Text';
import { GeolocationGate } from './GeolocationGate';

let mockPage: WebViewProps | undefined;
jest.mock('#/platform/web-view', () => ({
  WebView: (props: WebViewProps) => {
    mockPage = props;
    return null;
  },
}));
jest.mock('#/platform/permissions', () => ({ permissions: { request: async () => 'granted' } }));
jest.mock('../GameSurroundings', () => ({ GameSurroundings: () => null }));

const screenMetrics = {
  frame: { x: 0, y: 0, width: 412, height: 915 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
const { origin } = getHostPage('');
const say = (gatewayStatus: string, from = origin) =>
  act(() =>
    mockPage?.onMessage?.({
      data: JSON.stringify({ eventType: 'onPingResponse', payload: { gatewayStatus } }),
      origin: from,
    }),
  );
const isGameOpen = () => screen.queryByText('The game') !== null;

const ontarian = { countryCode: 'CA', state: 'ON' };

beforeEach(async () => {
  jest.useFakeTimers();
  await givenAnswers({
    profile: { ecrExternalID: '7', ...ontarian },
    localisation: { market: 'ca', license: 'ontario' },
    staticConfig: { featuresByLegislation: { locationCheck: ['ontario'] } },
  });
  render(
    <Provider store={getStore()}>
      <SafeAreaProvider initialMetrics={screenMetrics}>
        <NavigationContainer>
          <GeolocationGate>
            <Text>The game</Text>
          </GeolocationGate>
        </NavigationContainer>
      </SafeAreaProvider>
    </Provider>,
  );
  await act(async () => {});
});
afterEach(() => jest.useRealTimers());

test('the game is there only while the page says so', () => {
  const seen = ['OK', 'LIMITED', 'OK', 'BLACKLISTED'].map((status) => {
    say(status);
    return isGameOpen();
  });
  expect(seen).toEqual([true, false, true, false]);
  act(() => jest.advanceTimersByTime(20_000));
  expect(screen.queryByTestId('LocationCheckFailed')).toBeNull();
});

test('a message from elsewhere opens nothing and does not pass for a sign of life', () => {
  say('OK', 'https://elsewhere.example');
  expect(isGameOpen()).toBe(false);
  act(() => jest.advanceTimersByTime(10_000));
  expect(screen.getByTestId('LocationCheckFailed')).toBeTruthy();
});

test('when the phone ends the page, a new one is asked; only one that never worked closes the gate for good', () => {
  const end = () => act(() => mockPage?.onFailure?.({ url: '', hasCrashed: false }));
  say('OK');
  end();
  expect(isGameOpen()).toBe(false);
  expect(screen.queryByTestId('LocationCheckFailed')).toBeNull();
  say('OK');
  expect(isGameOpen()).toBe(true);
  end();
  end();
  expect(screen.getByTestId('LocationCheckFailed')).toBeTruthy();
});

test('a player who is no longer known does not play on', async () => {
  say('OK');
  const { upsertQueryData } = coreBackOfficeApi.util;
  await act(async () => {
    await getStore().dispatch(upsertQueryData('userProfile', undefined, ontarian));
    // The store tells of an answer with the next action, or some time later.
    getStore().dispatch({ type: 'next' });
  });
  expect(isGameOpen()).toBe(false);
});
