import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { AppOutdatedScreen } from './AppOutdatedScreen';
import { UpdaterScreen } from './updater/UpdaterScreen';

const Stack = createNativeStackNavigator();
const screenOptions = { orientation: 'portrait', headerShown: false } as const;

/** All that an app below the minimum version still does. */
export const AppOutdatedStackNavigator = () => (
  <Stack.Navigator screenOptions={screenOptions}>
    <Stack.Screen name="AppOutdatedScreen" component={AppOutdatedScreen} />
    <Stack.Screen name="UpdaterModal" component={UpdaterScreen} />
  </Stack.Navigator>
);
