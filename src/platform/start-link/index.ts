import { Linking } from 'react-native';

/** The link that the app was started from, if any. */
export const getStartLink = (): Promise<string | null> => Linking.getInitialURL();
