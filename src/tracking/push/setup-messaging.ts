import { getLogger } from '#/core/logger/logger';
import { localNotifications } from '#/platform/local-notifications';
import { firebaseContext } from '../firebase/context';
import { firebaseController } from '../firebase/controller';
import { quietly } from '../quietly';
import { setupNotificationHandlers } from './notifications';

/** Asks the player for permission; with it, messages are handled and the device gets its push token. */
export async function setupMessaging(): Promise<void> {
  if (!firebaseController.initialized) return;
  await firebaseController.registerDevice();
  const isGranted = await requestPermission();
  firebaseContext.isMessagingPermissionGranted = isGranted;
  if (!isGranted) return;

  quietly(setupNotificationHandlers);
  await quietly(async () => {
    firebaseContext.fcmToken.value = await firebaseController.getMessagingToken();
  });
}

async function requestPermission(): Promise<boolean> {
  try {
    return await localNotifications.requestPermission();
  } catch {
    getLogger().warn('Failed to request permission for messaging');
    return false;
  }
}
