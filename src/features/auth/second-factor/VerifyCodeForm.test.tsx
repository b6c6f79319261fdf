import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Provider } from 'react-redux';
import { MULTI_FACTOR_AUTH_TYPES } from '#/constants/app';
import { bindBaseQuery, ostrixlayerApi } from '#/core/requests/caches';
import { getStore } from '#/core/store/store';
import { Toast } from '#/core/toast';
import { VerifyCodeForm } from './VerifyCodeForm';

const LOST = { error: { status: 504, data: 'Gateway Timeout' } };
const Stack = createNativeStackNavigator();
const Form = () => <VerifyCodeForm type={MULTI_FACTOR_AUTH_TYPES.APP} buttonTitle="Connect" />;

test('a code that was right, but whose answer got lost, is not called wrong at the next press', async () => {
  const tellFailure = jest.spyOn(Toast, 'error').mockImplementation(() => {});
  const tellSuccess = jest.spyOn(Toast, 'success').mockImplementation(() => {});
  let isOn = false;
  let isLost = true;
  bindBaseQuery(ostrixlayerApi, async ({ method = 'GET' }) => {
    if (method === 'GET') {
      const data = { enableTwoFactorAuthentication: isOn, authenticatorType: MULTI_FACTOR_AUTH_TYPES.APP };
      return isLost ? LOST : { data: { status: 'Success', data } };
    }
    if (isOn) return { error: { status: 400, isRefused: true } };
    isOn = true;
    return LOST;
  });
  render(
    <Provider store={getStore()}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Form" component={Form} />
          <Stack.Screen name="MFAMainModal">{() => null}</Stack.Screen>
          <Stack.Screen name="SettingsMenuModal">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  fireEvent.change(screen.getByTestId('VerifyCodeForm-code-input'), { target: { value: '123456' } });
  const press = () => act(async () => void fireEvent.click(screen.getByTestId('VerifyCodeForm-submit-btn')));
  await press();
  await waitFor(() => expect(tellFailure).toHaveBeenCalledTimes(1));
  isLost = false;
  await press();
  await waitFor(() => expect(tellSuccess).toHaveBeenCalledTimes(1));
});
