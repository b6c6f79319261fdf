import { DashboardResourceTypes } from '#/constants/content';
import { useFeatureFlags } from '#/core/app-slice/feature-flags';
import { useIsLoggedIn } from './argument';
import { useDashboard } from './use-promotions';

/** Whether the player's dashboard has a notification area, which the platform layer keeps up to date. */
export function useDashboardNotificationsAvailability(): boolean {
  const isEnabled = useFeatureFlags()?.dashboard_notifications === true;
  const { data: dashboard } = useDashboard({ skip: !useIsLoggedIn() });
  return (
    isEnabled &&
    Boolean(dashboard?.resources?.some(({ type }) => type === DashboardResourceTypes.NotificationsArea))
  );
}
