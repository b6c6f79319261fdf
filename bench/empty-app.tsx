import { registerRootComponent } from 'expo';
import { Text } from 'react-native';

/** What the framework itself costs: the other side of every ratio. */
registerRootComponent(() => <Text>Empty</Text>);
