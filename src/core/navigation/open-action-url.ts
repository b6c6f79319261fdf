import { Linking } from 'react-native';
import { selectAppReady } from '#/core/app-slice/selectors';
import { getLogger } from '#/core/logger/logger';
import { getState } from '#/core/store/store';
import { leaveApp } from './leave-app';

/**
 * Opens the address behind a button that the operator has configured, in whichever app takes it. That is not this one
 * while it is closed.
 */
export async function openActionUrl(buttonAction: string, caller: string): Promise<void> {
  try {
    if (!(await Linking.canOpenURL(buttonAction))) {
      getLogger().warn(`[${caller}] canOpenURL returned false`, { buttonAction });
    } else if (selectAppReady(getState())) {
      await Linking.openURL(buttonAction);
    } else {
      await leaveApp(buttonAction);
    }
  } catch (error) {
    getLogger().warn(`[${caller}] Failed to open action URL`, { buttonAction, error });
  }
}
