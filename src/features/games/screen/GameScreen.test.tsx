import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import type { GameRecord } from '#/api/platform-layer/games';
import { getLogger } from '#/core/logger/logger';
import { bindBaseQuery, ostrixlayerApi } from '#/core/requests/caches';
import { getStore } from '#/core/store/store';
import { givenAnswers } from '#/core/store/test-support';
import type { PageFailure, WebViewProps } from '#/platform/web-view/types';
import { GameScreen } from './GameScreen';

let mockPage: WebViewProps | undefined;
jest.mock('#/platform/web-view', () => ({
  WebView: (props: WebViewProps) => {
    mockPage = props;
    return null;
  },
}));
jest.spyOn(getLogger(), 'error').mockImplementation();

let launches = 0;
bindBaseQuery(ostrixlayerApi, async () => {
  launches += 1;
  return { data: { data: { launchUrl: `https://games.example/${launches}` } } };
});

const metrics = {
  frame: { x: 0, y: 0, width: 412, height: 915 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
const Stack = createNativeStackNavigator();
const game = { slug: 'foxglove-fortune' } as GameRecord;

async function openGame() {
  await givenAnswers({ localisation: { market: 'ca', license: 'ontario' } });
  render(
    <Provider store={getStore()}>
      <SafeAreaProvider initialMetrics={metrics}>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen name="GameScreen" component={GameScreen} initialParams={{ game }} />
          </Stack.Navigator>
        </NavigationContainer>
      </SafeAreaProvider>
    </Provider>,
  );
  await act(async () => {});
}
const end = (failure: Partial<PageFailure>) =>
  act(async () => mockPage?.onFailure?.({ url: 'https://games.example', ...failure }));

test('a game that ran until the phone needed its memory is launched anew', async () => {
  await openGame();
  const before = mockPage?.source;
  await act(async () => mockPage?.onLoadEnd?.());
  await end({ hasCrashed: false });
  expect(screen.queryByTestId('GameError')).toBeNull();
  expect(mockPage?.source).toEqual({ uri: `https://games.example/${launches}` });
  expect(mockPage?.source).not.toEqual(before);
});

test.each([
  ['could not be loaded', { description: 'net::ERR_FAILED' }, 'gameNotFoundTitle'],
  ['has crashed', { hasCrashed: true }, 'somethingWentWrongTitle'],
])('of a game that %s the player is told so', async (_, failure, title) => {
  await openGame();
  await end(failure);
  expect(screen.getByTestId('GameError').textContent).toContain(title);
});
