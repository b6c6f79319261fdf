/*
 * Checks that the screen for missing details cannot be left by going back, yet still offers a way
 * to log out. It runs in a real navigator with the real store, while the form frame and two of its
 * sections are replaced by stubs.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { navigationRef, RootNavigation } from '#/core/navigation/root-navigation';
import { provideService } from '#/core/services';
import { getStore } from '#/core/store/store';
import { givenAnswers } from '#/core/store/test-support';
import { translate } from '#/core/translation/i18n';
import { BriteMissingInfoScreen } from './BriteMissingInfoScreen';

// The stub draws only the children, so the banner and the continue button in the footer are
// absent; the logout button is a child and stays.
jest.mock('#/ui/forms/FormScreen', () => ({ FormScreen: ({ children }: PropsWithChildren) => children }));
jest.mock('./MissingInfoInputSection', () => ({ MissingInfoInputSection: () => null }));
jest.mock('./MissingInfoMarketingSection', () => ({ MissingInfoMarketingSection: () => null }));

const screenMetrics = {
  frame: { x: 0, y: 0, width: 400, height: 800 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};
const Stack = createNativeStackNavigator();
const Empty = () => null;

test('a player whose details are not taken stays, but can log out', async () => {
  // Async because the screen chains a catch on the result.
  const logout = jest.fn(async () => {});
  provideService('user', { logout, refreshToken: jest.fn() });
  await givenAnswers({ profile: { ecrExternalID: '7', countryCode: 'FI' } });
  render(
    <Provider store={getStore()}>
      <SafeAreaProvider initialMetrics={screenMetrics}>
        <NavigationContainer ref={navigationRef}>
          <Stack.Navigator>
            <Stack.Screen name="TabStack" component={Empty} />
            <Stack.Screen name="BriteMissingInfoModal" component={BriteMissingInfoScreen} />
          </Stack.Navigator>
        </NavigationContainer>
      </SafeAreaProvider>
    </Provider>,
  );
  await act(async () => RootNavigation.navigate('BriteMissingInfoModal'));
  // TabStack lies underneath, so there is somewhere to go back to; without it, staying would prove
  // nothing. The void keeps the callback from returning a value to act.
  await act(async () => void (await RootNavigation.goBack()));
  expect(navigationRef.getCurrentRoute()?.name).toBe('BriteMissingInfoModal');
  fireEvent.click(screen.getByText(translate('labels.logout')));
  expect(logout).toHaveBeenCalledTimes(1);
});
