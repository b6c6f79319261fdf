import type { LocalNotifications } from './types';

export const localNotifications: LocalNotifications = {
  createChannel: async ({ id }) => id,
  display: async ({ title, body }) => {
    new Notification(title, { body });
  },
  requestPermission: async () => (await globalThis.Notification?.requestPermission()) === 'granted',
};
