import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { getStore } from '#/core/store/store';
import { givenAnswers } from '#/core/store/test-support';
import { BriteError } from './BriteError';

const Stack = createNativeStackNavigator();
const again = 'generic.tryAgain';
const close = 'labels.close';
const signUp = 'labels.signup';

test.each([
  ['no account, where the bank opens one', 40002, true, 'brite.accountNotExist', [signUp, close]],
  ['no account', 40002, false, 'errors.pnpNotExistingUser', [signUp, close]],
  ['a closed account', 100172, true, 'errors.pnpClosed', ['Go back']],
  ['a resting one, told as a text', '100173', true, 'errors.pnpCoolOff', ['Go back']],
  ['something that nobody knows', 1, true, 'errors.loginFailedMessage', [again, close]],
])('%s leaves these ways on', async (_, errorCode, isAutoRegisterFlow, description, buttons) => {
  await givenAnswers({
    staticConfig: { authFlows: { default: { isBriteAutoRegisterFlowEnabled: isAutoRegisterFlow } } },
  });
  render(
    <Provider store={getStore()}>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="BriteModal">
            {() => <BriteError errorCode={errorCode} tryAgainHandler={() => {}} />}
          </Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  expect(screen.getByText(description)).toBeTruthy();
  expect(screen.getAllByRole('button').map(({ textContent }) => textContent)).toEqual(buttons);
});
