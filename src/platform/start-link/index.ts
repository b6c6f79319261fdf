import { requireNativeModule } from 'expo';
import { Linking } from 'react-native';

/** The link that the app was started from, if any. */
export const getStartLink = (): Promise<string | null> => Linking.getInitialURL();

/** Scripts that are loaded anew find the phone's last link still there, unless it is forgotten before. */
export const forgetStartLink = (): Promise<void> =>
  requireNativeModule<{ forgetLink(): Promise<void> }>('Browser').forgetLink();
