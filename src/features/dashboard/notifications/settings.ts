import { scale } from '#/ui/theme/sizes';

export const UserDashboardNotificationsSettings = {
  /** Of the closed bar, and of the header of each notice. */
  NOTIFICATION_BAR_HEIGHT: scale(54),
  ANIMATION_DURATION: 500,
};
