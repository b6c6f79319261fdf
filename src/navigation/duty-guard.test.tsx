import { NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react';
import { Provider } from 'react-redux';
import { setAppStatus } from '#/core/app-slice/slice';
import { setAuth, setPendingRegulatorySteps } from '#/core/auth/slice';
import { useDuty } from '#/core/navigation/duties';
import { beginPayment } from '#/core/navigation/open-payments';
import { navigationRef, RootNavigation } from '#/core/navigation/root-navigation';
import { getStore } from '#/core/store/store';
import { UnavailablePage } from '#/ui/errors/UnavailablePage';
import { keepDuties } from './duty-guard';

jest.mock('./modal-routes', () => ({
  MODAL_ROUTES: {
    TncAckModal: { isDuty: true },
    VerifyProfileModal: { isDuty: true },
    BriteMissingInfoModal: { isDuty: true },
    HtmlModal: { opensAnywhere: true },
    BriteCashierModal: {},
  },
}));

const Stack = createNativeStackNavigator();
const Empty = () => null;
const Terms = () => {
  useDuty(true);
  return null;
};
const { dispatch } = getStore();
const open = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

beforeEach(() => {
  dispatch(setAppStatus('READY'));
  dispatch(setAuth({ accessToken: 'A', refreshToken: 'R', userInfo: {} }));
  dispatch(setPendingRegulatorySteps([]));
  render(
    <Provider store={getStore()}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator UNSTABLE_router={keepDuties}>
          <Stack.Screen name="TabStack" component={Empty} />
          <Stack.Screen name="VerifyProfileModal" component={Terms} />
          {/* Its code has not come yet. */}
          <Stack.Screen name="TncAckModal" component={Empty} />
          <Stack.Screen name="BriteMissingInfoModal" component={UnavailablePage} />
          <Stack.Screen name="HtmlModal" component={Empty} />
          <Stack.Screen name="BriteCashierModal" component={Empty} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
});

const WAYS: [name: string, go: () => unknown][] = [
  ['a game', () => RootNavigation.navigate('TabStack', { screen: 'GameScreen', params: {} } as never)],
  ['back', () => RootNavigation.goBack()],
  ['the cashier', () => RootNavigation.navigate('BriteCashierModal', {} as never)],
  [
    'a screen that takes the place of the one in front',
    () => navigationRef.dispatch(StackActions.replace('BriteCashierModal')),
  ],
];

describe.each(['TncAckModal', 'VerifyProfileModal'] as const)('%s', (duty) => {
  test.each(WAYS)('%s does not lead past it', async (_, go) => {
    act(() => RootNavigation.open({ screen: duty } as never));
    await act(async () => void (await go()));
    expect(open()).toEqual(['TabStack', duty]);
  });

  test('what only tells something opens above it', () => {
    act(() => RootNavigation.open({ screen: duty } as never));
    act(() => RootNavigation.navigate('HtmlModal', {} as never));
    expect(open()).toEqual(['TabStack', duty, 'HtmlModal']);
  });
});

test.each([
  ['the app is closed', () => dispatch(setAppStatus('MAINTENANCE'))],
  [
    'the check of documents stands in place of the tabs',
    () =>
      dispatch(
        setPendingRegulatorySteps([{ stepName: 'OcrCheckStepModal', representation: 'modal' } as never]),
      ),
  ],
])('no cashier opens while %s', (_, close) => {
  act(() => void close());
  act(() => RootNavigation.navigate('BriteCashierModal', {} as never));
  expect(open()).toEqual(['TabStack']);
});

test('nobody is held before a page that their market does not have', async () => {
  act(() => RootNavigation.navigate('BriteMissingInfoModal'));
  expect(open()).toEqual(['TabStack', 'BriteMissingInfoModal']);
  await act(async () => void (await RootNavigation.goBack()));
  expect(open()).toEqual(['TabStack']);
});

test('a payment that has begun goes on when the regulator turns out to want something', () => {
  const endPayment = beginPayment('bank');
  const step = { stepName: 'NewRegulationStepModal', representation: 'modal' };
  act(() => void dispatch(setPendingRegulatorySteps([step as never])));
  act(() => RootNavigation.navigate('BriteCashierModal', {} as never));
  expect(open()).toEqual(['TabStack', 'BriteCashierModal']);
  endPayment();
});
