import { Linking } from 'react-native';
import { getLogger } from '#/core/logger/logger';

/** Opens the address behind a button that the operator has configured, in whichever app takes it. */
export async function openActionUrl(buttonAction: string, caller: string): Promise<void> {
  try {
    if (await Linking.canOpenURL(buttonAction)) await Linking.openURL(buttonAction);
    else getLogger().warn(`[${caller}] canOpenURL returned false`, { buttonAction });
  } catch (error) {
    getLogger().warn(`[${caller}] Failed to open action URL`, { buttonAction, error });
  }
}
