import type { ComponentType } from 'react';
import type { DashboardSectionProps } from '#/api/platform-layer/dashboard';
import { DashboardResourceTypes as Types } from '#/constants/content';
import { UserDashboardRewards } from './rewards/UserDashboardRewards';
import { UserDashboardGames } from './sections/UserDashboardGames';
import { UserDashboardLastPlayed } from './sections/UserDashboardLastPlayed';
import { UserDashboardPromotions } from './sections/UserDashboardPromotions';
import { UserDashboardShortcuts } from './sections/UserDashboardShortcuts';

/** What draws a block of the dashboard, by its type. Blocks of other types are not shown. */
export const SECTION_COMPONENTS: Partial<Record<string, ComponentType<DashboardSectionProps>>> = {
  [Types.Reward]: UserDashboardRewards,
  [Types.LastPlayed]: UserDashboardLastPlayed,
  [Types.GAMES]: UserDashboardGames,
  [Types.Shortcut]: UserDashboardShortcuts,
  [Types.Promotions]: UserDashboardPromotions,
};
