import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { CUSTOM_FLOW_STEPS_MAP, type CustomFlowStep } from '#/constants/regulatory-steps';
import { setAuth, setPendingRegulatorySteps } from '#/core/auth/slice';
import { getLogger } from '#/core/logger/logger';
import { navigationRef } from '#/core/navigation/root-navigation';
import { bindBaseQuery, vedidavurEvorurodiBoApi } from '#/core/requests/caches';
import { provideService, type Services } from '#/core/services';
import { getStore } from '#/core/store/store';
import { translate } from '#/core/translation/i18n';
import { RegulatoryFlowScreen } from './RegulatoryFlowScreen';

let mockIsBroken = true;
jest.mock('./step-screens', () => ({
  STEP_SCREENS: {
    NewRegulationStepModal: {
      Screen: () => {
        if (mockIsBroken) throw new Error('Broken');
        return 'The new licence';
      },
    },
  },
}));

const Stack = createNativeStackNavigator();
const { dispatch } = getStore();
const open = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
const pressTryAgain = () =>
  act(async () => void fireEvent.click(screen.getByText(translate('generic.tryAgain'))));

async function show(step: CustomFlowStep, find: () => void = () => {}) {
  jest.spyOn(getLogger(), 'error').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();
  dispatch(setAuth({ accessToken: 'A', refreshToken: 'R', userInfo: {} }));
  dispatch(setPendingRegulatorySteps([step]));
  bindBaseQuery(vedidavurEvorurodiBoApi, async () => ({ data: {} }));
  provideService('playerObligations', {
    hasPendingRegulatorySteps: async () => {
      find();
      return true;
    },
  } as Services['playerObligations']);
  render(
    <Provider store={getStore()}>
      <NavigationContainer
        ref={navigationRef}
        initialState={{ routes: [{ name: 'TabStack' }, { name: 'CustomFlowModal' }] }}
      >
        <Stack.Navigator>
          <Stack.Screen name="TabStack">{() => null}</Stack.Screen>
          <Stack.Screen name="CustomFlowModal" component={RegulatoryFlowScreen} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await act(async () => {});
}

test('a step that cannot be drawn says so, keeps the player and can be tried again', async () => {
  await show(CUSTOM_FLOW_STEPS_MAP.newRegulationStep);
  expect(screen.getByTestId('BrokenStep')).toBeTruthy();
  act(() => navigationRef.goBack());
  expect(open()).toEqual(['TabStack', 'CustomFlowModal']);
  mockIsBroken = false;
  await pressTryAgain();
  expect(screen.getByText('The new licence')).toBeTruthy();
});

test('one that this app does not know ends when somebody has passed it for the player', async () => {
  const unheardOf = { ...CUSTOM_FLOW_STEPS_MAP.newRegulationStep, stepName: 'UnheardOfModal' };
  await show(unheardOf, () => dispatch(setPendingRegulatorySteps([])));
  await pressTryAgain();
  expect(open()).toEqual(['TabStack']);
});
