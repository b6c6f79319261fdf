/*
 * Renders the error page with the real store and a navigator, and checks row by row which
 * description and which buttons an error code leads to. The outcome also hangs on the
 * auto-register setting and on the state of a deposit, so a row gives all three. Most texts are
 * compared by their translation key.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import type { EventTransactionStatus } from '#/constants/tracking';
import { getStore } from '#/core/store/store';
import { givenAnswers } from '#/core/store/test-support';
import { BriteError } from './BriteError';

const Stack = createNativeStackNavigator();
const again = 'generic.tryAgain';
const close = 'labels.close';
const signUp = 'labels.signup';

// Code 40002 alone leads to sign-up; together with a 'Processing' deposit the paid title skips
// that branch, and the general message replaces the reason that would ask for a sign-up. '100173'
// is given as a string because the component converts codes to numbers before it compares them.
test.each<[string, number | string, boolean, string, string[], EventTransactionStatus | undefined]>([
  ['no account, where the bank opens one', 40002, true, 'brite.accountNotExist', [signUp, close], undefined],
  ['no account', 40002, false, 'errors.pnpNotExistingUser', [signUp, close], undefined],
  ['a closed account', 100172, true, 'errors.pnpClosed', ['Go back'], undefined],
  ['a resting one, told as a text', '100173', true, 'errors.pnpCoolOff', ['Go back'], undefined],
  ['no account yet for a payment', 40002, true, 'errors.loginFailedMessage', [again, close], 'Processing'],
  ['something that nobody knows', 1, true, 'errors.loginFailedMessage', [again, close], undefined],
])('%s leaves these ways on', async (_, errorCode, isAutoRegisterFlow, description, buttons, deposit) => {
  await givenAnswers({
    staticConfig: { authFlows: { default: { isBriteAutoRegisterFlowEnabled: isAutoRegisterFlow } } },
  });
  render(
    <Provider store={getStore()}>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="BriteModal">
            {() => <BriteError errorCode={errorCode} deposit={deposit} tryAgainHandler={() => {}} />}
          </Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  expect(screen.getByText(description)).toBeTruthy();
  // Comparing the whole list in order makes a surplus button fail as well.
  expect(screen.getAllByRole('button').map(({ textContent }) => textContent)).toEqual(buttons);
});
