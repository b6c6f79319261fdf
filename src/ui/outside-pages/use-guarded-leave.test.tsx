import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, cleanup, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { eventManager } from '#/core/events/event-manager';
import { isPaymentOpen, whenNoPaymentIsOpen } from '#/core/navigation/open-payments';
import { navigationRef, RootNavigation } from '#/core/navigation/root-navigation';
import { closeModal, returnToPayment, useGuardedLeave } from './use-guarded-leave';

const Stack = createNativeStackNavigator();
const Empty = () => null;

const onLeave = jest.fn();
const onLeft = jest.fn();
let leavePayment: (next?: () => void) => void;

function Payment() {
  const { isOpen, leave } = useGuardedLeave({ onLeave, onLeft });
  leavePayment = (next) => leave(() => closeModal('QuickDepositModal'), next);
  return isOpen ? <Text>page</Text> : null;
}

const openRoutes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
/** The page's removal, then what follows the screen's. */
async function finishLeaving() {
  await act(() => jest.advanceTimersByTimeAsync(50));
  await act(() => jest.advanceTimersByTimeAsync(100));
}

beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        {['TabStack', 'GamesModal', 'CashierUnavailableModal'].map((name) => (
          <Stack.Screen key={name} name={name} component={Empty} />
        ))}
        <Stack.Screen name="QuickDepositModal" component={Payment} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => RootNavigation.navigate('GamesModal'));
  act(() => RootNavigation.navigate('QuickDepositModal'));
});
afterEach(() => jest.useRealTimers());

test('an impatient player leaves the payment once, not the game beneath', async () => {
  act(() => navigationRef.goBack());
  act(() => navigationRef.goBack());
  expect(screen.queryByText('page')).toBeNull();
  expect(openRoutes()).toEqual(['TabStack', 'GamesModal', 'QuickDepositModal']);

  await finishLeaving();
  expect(openRoutes()).toEqual(['TabStack', 'GamesModal']);
  expect(onLeave).toHaveBeenCalledTimes(1);
  expect(onLeft).toHaveBeenCalledTimes(1);
});

test('the page takes along what it has opened, and the next screen comes after it', async () => {
  act(() => RootNavigation.navigate('CashierUnavailableModal'));
  act(() => leavePayment(() => RootNavigation.navigate('CashierUnavailableModal')));
  await finishLeaving();
  expect(openRoutes()).toEqual(['TabStack', 'GamesModal', 'CashierUnavailableModal']);
});

test('a way to another place is followed once the page is gone', async () => {
  act(() => RootNavigation.navigate('TabStack'));
  await finishLeaving();
  expect(openRoutes()).toEqual(['TabStack']);
});

test('a payment that goes with its session is told of when the app is back', () => {
  cleanup();
  expect(onLeft).not.toHaveBeenCalled();
  eventManager.emit('onAfterAppReady', { isInitialLoad: false });
  eventManager.emit('onAfterAppReady', { isInitialLoad: false });
  expect(onLeft).toHaveBeenCalledTimes(1);
});

test('whatever asks for another cashier leads back to the payment, whose end others wait for', async () => {
  const onEnd = jest.fn();
  whenNoPaymentIsOpen().then(onEnd);
  act(() => RootNavigation.navigate('GamesModal'));
  act(() => RootNavigation.navigate('CashierUnavailableModal'));
  act(returnToPayment);
  expect(openRoutes()).toEqual(['TabStack', 'GamesModal', 'QuickDepositModal']);
  expect(screen.getByText('page')).toBeTruthy();
  expect(onEnd).not.toHaveBeenCalled();

  act(() => leavePayment());
  await finishLeaving();
  expect(isPaymentOpen()).toBe(false);
  expect(onEnd).toHaveBeenCalledTimes(1);
});
