import { BRAND_COLOR } from '#/constants/brand';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { firebase } from '#/platform/firebase';
import type { RemoteMessage } from '#/platform/firebase/types';
import { localNotifications } from '#/platform/local-notifications';
import { sendPushReportToFastTrack } from './cloud-functions';

/** `background` and `onAppClosed`: the player tapped a notification that the phone had shown. */
type Source = 'foreground' | 'background' | 'onAppClosed';

const CHANNEL = { id: 'default', name: 'Default Channel' };
const FAST_TRACK_PREFIX = 'conversion_fasttrack';

export async function setupNotificationHandlers(): Promise<void> {
  const { messaging } = firebase;
  await localNotifications.createChannel(CHANNEL);
  messaging.onMessage((message) => onMessageReceived('foreground', message));
  messaging.onNotificationOpenedApp((message) => onMessageReceived('background', message));
  messaging.getInitialNotification().then(
    (message) => onMessageReceived('onAppClosed', message),
    (failure) => reportFailure('Failed to get initial notification', failure),
  );
  getLogger().debug('Device has been registered for push notifications');
}

export async function onMessageReceived(source: Source, message: RemoteMessage | null): Promise<void> {
  if (!message) return;
  const { messageId, notification, data } = message;
  // Without the texts, which may address the player by name.
  getLogger().debug(`Push Message received in ${source}:`, { messageId, data });

  if (source === 'foreground') {
    if (!notification?.title || !notification.body) return;
    const { title, body, android } = notification;
    await localNotifications
      .display({ title, body, channelId: android?.channelId || CHANNEL.id, color: BRAND_COLOR })
      .catch((failure) => reportFailure('Failed to display notification', failure));
  }
  if (data && Object.keys(data).some((key) => key.startsWith(FAST_TRACK_PREFIX))) {
    sendPushReportToFastTrack(source === 'foreground' ? 'read' : 'clicked', data);
  }
}

const reportFailure = (message: string, cause: unknown) =>
  getLogger().error(new AppError(message, 'NotificationError', cause));
