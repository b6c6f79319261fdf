import { Linking } from 'react-native';

export const openBrowser = (address: string): Promise<void> => Linking.openURL(address);
