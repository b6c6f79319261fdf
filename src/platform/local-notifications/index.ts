import * as Notifications from 'expo-notifications';
import type { LocalNotifications } from './types';

// Also while the player has the app before them.
Notifications.setNotificationHandler({
  handleNotification: async () => ({
    shouldShowBanner: true,
    shouldShowList: true,
    shouldPlaySound: true,
    shouldSetBadge: false,
  }),
});

/** The small icon is the package's own, see app.config.ts. */
export const localNotifications: LocalNotifications = {
  async createChannel({ id, name }) {
    const channel = await Notifications.setNotificationChannelAsync(id, {
      name,
      importance: Notifications.AndroidImportance.DEFAULT,
    });
    return channel?.id ?? id;
  },
  async display({ channelId, ...content }) {
    await Notifications.scheduleNotificationAsync({ content, trigger: { channelId } });
  },
  requestPermission: async () => (await Notifications.requestPermissionsAsync()).granted,
};
