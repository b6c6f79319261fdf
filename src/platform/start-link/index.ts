import { requireNativeModule } from 'expo';
import { Linking } from 'react-native';

/** The link that the app was started from, if any. */
export const getStartLink = (): Promise<string | null> => Linking.getInitialURL();

let isUsed = false;

/** From the end of the start on, which follows the link. A start that breaks off leaves it to the next one. */
export function markStartLinkUsed(): void {
  isUsed = true;
}

/** Scripts that are loaded anew find the phone's last link still there, unless it is forgotten before. */
export async function forgetStartLink(): Promise<void> {
  if (isUsed) await requireNativeModule<{ forgetLink(): Promise<void> }>('Browser').forgetLink();
}
