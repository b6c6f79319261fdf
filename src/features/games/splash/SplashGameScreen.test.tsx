import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen, waitFor } from '@testing-library/react';
import { Provider } from 'react-redux';
import { getLogger } from '#/core/logger/logger';
import { bindBaseQuery, ostrixlayerApi } from '#/core/requests/caches';
import { getStore } from '#/core/store/store';
import { givenAnswers } from '#/core/store/test-support';
import type { PageFailure, WebViewProps } from '#/platform/web-view/types';
import { SplashGameScreen } from './SplashGameScreen';

const mockOpened: WebViewProps[] = [];
jest.mock('#/platform/web-view', () => {
  const { useState } = jest.requireActual('react');
  return {
    WebView: (props: WebViewProps) => {
      useState(() => mockOpened.push(props));
      return null;
    },
  };
});
jest.mock('../gates/with-play-gates', () => ({ withPlayGates: (Game: unknown) => Game }));

const Stack = createNativeStackNavigator();
const fail = (failure: Partial<PageFailure>) =>
  act(async () => mockOpened.at(-1)?.onFailure?.({ url: '', ...failure }));

test('a game whose page the phone has ended goes on at the same address, for a start uses it up', async () => {
  jest.spyOn(getLogger(), 'error').mockImplementation();
  await givenAnswers({ localisation: { market: 'fi', license: 'curacao' } });
  let starts = 0;
  bindBaseQuery(ostrixlayerApi, async () => {
    starts += 1;
    return { data: { status: 'Success', data: { launchUrl: `https://game.test/${starts}` } } };
  });
  render(
    <Provider store={getStore()}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Splash" component={SplashGameScreen as never} initialParams={{ id: '7' }} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await waitFor(() => expect(mockOpened).toHaveLength(1));
  await fail({ hasCrashed: false });
  expect(mockOpened.map(({ source }) => source)).toEqual(Array(2).fill({ uri: 'https://game.test/1' }));
  expect(screen.queryByText(/something went wrong/i)).toBeNull();
  await fail({ statusCode: 500 });
  expect(screen.getByText(/something went wrong/i)).toBeTruthy();
});
