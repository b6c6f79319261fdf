import { BackHandler } from 'react-native';

/** Runs when the phone's back button is pressed, the newest first; true keeps the press from all others. */
export function onBackButton(handler: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}
