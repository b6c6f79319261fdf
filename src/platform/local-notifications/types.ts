export interface LocalNotification {
  title: string;
  body: string;
  channelId: string;
  color: string;
}

export interface LocalNotifications {
  createChannel(channel: { id: string; name: string }): Promise<string>;
  display(notification: LocalNotification): Promise<void>;
  requestPermission(): Promise<boolean>;
}
