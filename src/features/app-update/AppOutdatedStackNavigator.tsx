import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { lazyScreen } from '#/ui/navigation/lazy-screen';
import { AppOutdatedScreen } from './AppOutdatedScreen';

const Stack = createNativeStackNavigator();
const UpdaterScreen = lazyScreen(async () => (await import('./updater/UpdaterScreen')).UpdaterScreen);
const screenOptions = { orientation: 'portrait', headerShown: false } as const;

/** All that an app below the minimum version still does. */
export const AppOutdatedStackNavigator = () => (
  <Stack.Navigator screenOptions={screenOptions}>
    <Stack.Screen name="AppOutdatedScreen" component={AppOutdatedScreen} />
    <Stack.Screen name="UpdaterModal" component={UpdaterScreen} />
  </Stack.Navigator>
);
