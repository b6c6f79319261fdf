import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react';
import { CUSTOM_FLOW_STEPS_MAP } from '#/constants/regulatory-steps';
import { setAppStatus, setInitialRedirect, setIsGameRunning } from '#/core/app-slice/slice';
import { setAuth, setPendingRegulatorySteps } from '#/core/auth/slice';
import { EventBusEvents, eventBus } from '#/core/events/event-bus';
import { selectIsHeldBack } from '#/core/navigation/duties';
import { navigationRef, RootNavigation } from '#/core/navigation/root-navigation';
import { provideService } from '#/core/services';
import { getState, getStore } from '#/core/store/store';
import { givenAnswers } from '#/core/store/test-support';
import { handleInitialRedirections } from './redirections';

const Empty = () => null;
jest.mock('./modal-routes', () => ({
  MODAL_ROUTES: {
    VerifyProfileModal: { isDuty: true },
    TncAckModal: { isDuty: true },
    CustomFlowModal: { isDuty: true },
  },
}));

const { dispatch } = getStore();
const Stack = createNativeStackNavigator();
const completed = jest.fn();
eventBus.on(EventBusEvents.InitialRedirectionsCompleted, completed);

const openRoutes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
jest.useFakeTimers();
const settle = () => act(() => jest.advanceTimersByTimeAsync(350));
const close = async () => {
  act(() => {
    RootNavigation.goBack();
  });
  await settle();
};

beforeEach(async () => {
  completed.mockClear();
  await givenAnswers({
    profile: { ecrExternalID: '7', countryCode: 'CA' },
    staticConfig: { authFlows: { default: { accountVerification: { enabled: true, method: 'email' } } } },
  });
  dispatch(setAuth({ accessToken: 'A', refreshToken: 'R', userInfo: {} }));
  dispatch(setAppStatus('LOADING'));
  dispatch(setAppStatus('READY'));
  dispatch(setPendingRegulatorySteps([]));
  dispatch(setInitialRedirect({ screen: 'PromotionsStack' }));
  provideService('playerObligations', {
    getUserVerificationStatus: async () => false,
    getTncAcceptanceStatus: async () => false,
    hasPendingRegulatorySteps: async () => true,
  });
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        {['TabStack', 'VerifyProfileModal', 'TncAckModal', 'CustomFlowModal', 'PromotionsStack'].map(
          (name) => (
            <Stack.Screen key={name} name={name} component={Empty} />
          ),
        )}
      </Stack.Navigator>
    </NavigationContainer>,
  );
});

test('a player does one thing after the other, and then gets where they wanted to go', async () => {
  handleInitialRedirections();
  await settle();
  expect(openRoutes()).toEqual(['TabStack', 'VerifyProfileModal']);
  await close();
  expect(openRoutes()).toEqual(['TabStack', 'TncAckModal']);
  expect(completed).not.toHaveBeenCalled();
  await close();
  expect(openRoutes()).toEqual(['TabStack', 'PromotionsStack']);
  expect(getState().app.initialRedirect).toBeNull();
  expect(completed).toHaveBeenCalledTimes(1);
});

test('the next start leads on where a login or logout has cut in', async () => {
  handleInitialRedirections();
  await settle();
  act(() => {
    dispatch(setAppStatus('LOADING'));
  });
  await close();
  act(() => {
    dispatch(setAppStatus('READY'));
  });
  await settle();
  expect(openRoutes()).toEqual(['TabStack']);
  expect(getState().app.initialRedirect).toEqual({ screen: 'PromotionsStack' });
  expect(completed).not.toHaveBeenCalled();
});

test('steps known from before are led through also when the back end does not answer this time', async () => {
  const onInitiateFirstCustomFlowStep = jest.fn(async () => {});
  provideService('regulatoryFlow', { onInitiateFirstCustomFlowStep });
  provideService('playerObligations', {
    getUserVerificationStatus: async () => true,
    getTncAcceptanceStatus: async () => true,
    hasPendingRegulatorySteps: async () => false,
  });
  for (const steps of [[], [{ stepName: 'NewRegulationStepModal', representation: 'modal' }]]) {
    dispatch(setPendingRegulatorySteps(steps as never));
    handleInitialRedirections();
    await settle();
    expect(onInitiateFirstCustomFlowStep).toHaveBeenCalledTimes(steps.length);
  }
});

test('a back end that falls silent keeps nobody from paying, however long they have read the terms', async () => {
  provideService('playerObligations', {
    getUserVerificationStatus: async () => true,
    getTncAcceptanceStatus: async () => false,
    hasPendingRegulatorySteps: () => new Promise(() => {}),
  });
  handleInitialRedirections();
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(openRoutes()).toEqual(['TabStack', 'TncAckModal']);
  expect(getState().app.areDutiesKnown).toBe(false);
  await close();
  expect(getState().app.areDutiesKnown).toBe(false);
  await act(() => jest.advanceTimersByTimeAsync(20_000));
  expect(getState().app.areDutiesKnown).toBe(true);
});

test('a running game keeps the stored game away, but no stored page', async () => {
  provideService('playerObligations', {
    getUserVerificationStatus: async () => true,
    getTncAcceptanceStatus: async () => true,
    hasPendingRegulatorySteps: async () => false,
  });
  const game = { screen: 'TabStack', params: { screen: 'GameScreen', params: {} } };
  dispatch(setInitialRedirect([game as never, { screen: 'PromotionsStack' }]));
  dispatch(setIsGameRunning(true));
  handleInitialRedirections();
  await settle();
  dispatch(setIsGameRunning(false));
  expect(openRoutes()).toEqual(['TabStack', 'PromotionsStack']);
  expect(navigationRef.getRootState()?.routes[0]?.params).toBeUndefined();
});

describe('the steps of the regulator', () => {
  const begin = async (getTncAcceptanceStatus: () => Promise<boolean>) => {
    provideService('playerObligations', {
      getUserVerificationStatus: async () => true,
      getTncAcceptanceStatus,
      async hasPendingRegulatorySteps() {
        dispatch(setPendingRegulatorySteps([CUSTOM_FLOW_STEPS_MAP.pepAndSanctionStep]));
        return true;
      },
    });
    handleInitialRedirections();
    await act(() => jest.advanceTimersByTimeAsync(30_000));
  };

  test('do not cover new terms', async () => {
    await begin(async () => false);
    expect(openRoutes()).toEqual(['TabStack', 'TncAckModal']);
  });

  test('come up while the terms hang, which keep nobody from paying afterwards', async () => {
    await begin(() => new Promise(() => {}));
    expect(openRoutes()).toEqual(['TabStack', 'CustomFlowModal']);
    dispatch(setPendingRegulatorySteps([]));
    await close();
    await act(() => jest.advanceTimersByTimeAsync(20_000));
    expect(selectIsHeldBack(getState())).toBe(false);
  });
});
