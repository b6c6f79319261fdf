/*
 * Mounts a game above a real navigator and lets it report its end twice on each of two visits. The
 * count of exits must match the number of the visit, so the guard has to hold within a visit and
 * open again after the return.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react';
import { navigationRef, RootNavigation } from '#/core/navigation/root-navigation';
import { useSingleExit } from './use-single-exit';

const Stack = createNativeStackNavigator();
const Empty = () => null;
/**
 * Carries the hook's function out of the component; each render replaces it.
 */
let exit: ReturnType<typeof useSingleExit>;
function Game() {
  exit = useSingleExit();
  return null;
}

test('a game leads to the cashier once for each visit, however often it reports it', async () => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="TabStack" component={Game} />
        <Stack.Screen name="CashierRouterModal" component={Empty} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // Really navigates, because the guard is reset by the game's regaining focus.
  const leave = jest.fn(() => RootNavigation.navigate('CashierRouterModal'));
  for (const visit of [1, 2]) {
    act(() => exit(leave));
    act(() => exit(leave));
    expect(leave).toHaveBeenCalledTimes(visit);
    await act(async () => void (await RootNavigation.goBack()));
  }
});
