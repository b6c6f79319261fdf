import type { ComponentType } from 'react';
import type { DashboardSectionProps } from '#/api/platform-layer/dashboard';
import { DashboardResourceTypes as Types } from '#/constants/content';
import { withFeatureFlagCheck } from '#/core/app-slice/feature-flags';
import { UserDashboardAllTimeHighs } from '#/features/all-time-highs/entry';
import { UserDashboardHallOfFame } from '#/features/hall-of-fame/entry';
import { UserDashboardJackpotWidget, UserDashboardJackpotWinnersFeed } from '#/features/jackpots/entry';
import { UserDashboardRaffles } from '#/features/raffles/entry';
import { UserDashboardTournaments } from '#/features/tournaments/entry';
import { UserDashboardCashback } from './rewards/UserDashboardCashback';
import { UserDashboardRewards } from './rewards/UserDashboardRewards';
import { UserDashboardGames } from './sections/UserDashboardGames';
import { UserDashboardLastPlayed } from './sections/UserDashboardLastPlayed';
import { UserDashboardPromotions } from './sections/UserDashboardPromotions';
import { UserDashboardShortcuts } from './sections/UserDashboardShortcuts';

/** What draws a block of the dashboard, by its type. Blocks of other types are not shown. */
export const SECTION_COMPONENTS: Partial<Record<string, ComponentType<DashboardSectionProps>>> = {
  [Types.Reward]: UserDashboardRewards,
  [Types.Prize]: withFeatureFlagCheck(UserDashboardCashback, 'active_cashback'),
  [Types.Raffles]: UserDashboardRaffles,
  [Types.Tournament]: withFeatureFlagCheck(UserDashboardTournaments, 'tournaments'),
  [Types.HallOfFame]: withFeatureFlagCheck(UserDashboardHallOfFame, 'hall_of_fame'),
  [Types.LastPlayed]: UserDashboardLastPlayed,
  [Types.GAMES]: UserDashboardGames,
  [Types.Shortcut]: UserDashboardShortcuts,
  [Types.Promotions]: UserDashboardPromotions,
  [Types.AllTimeHighs]: withFeatureFlagCheck(UserDashboardAllTimeHighs, 'all_time_highs'),
  [Types.JackpotWidget]: UserDashboardJackpotWidget,
  [Types.JackpotWinners]: UserDashboardJackpotWinnersFeed,
};
