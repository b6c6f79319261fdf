import type { DashboardResource } from '../../src/api/platform-layer/dashboard';
import type { AsWritten } from './as-written';
import { CRASH_CATEGORY } from './games';

const ids = (...items: number[]) => ({ items: items.map((id) => ({ id })) });

/** The player's dashboard, one block of each kind. */
export const dashboard: AsWritten<DashboardResource>[] = [
  {
    id: 1,
    type: 'NOTIFICATIONS_AREA',
    children: {
      items: [
        { component: 'PENDING_WITHDRAWALS_COMPONENT' },
        { component: 'LIMITS_COMPONENT' },
        { component: 'KYC_COMPONENT' },
        { component: 'SUBSCRIPTIONS_COMPONENT' },
      ],
    },
  },
  {
    id: 2,
    type: 'SHORTCUTS',
    children: {
      items: [
        { title: 'Deposit', url: '/deposit', icon: { src: '/icons/deposit.svg' } },
        { title: 'Promotions', url: '/promotions', icon: { src: '/icons/promotions.svg' } },
        { title: 'Live casino', url: '/live-casino', icon: { src: '/icons/live.svg' } },
        { title: 'Help', url: '/faq', icon: { src: '/icons/help.svg' } },
      ],
    },
  },
  { id: 3, type: 'REWARD', title: 'Waiting for you' },
  { id: 4, type: 'LAST_PLAYED', meta: { categories: ['slots', 'live', 'table', String(CRASH_CATEGORY)] } },
  { id: 5, type: 'PRIZE', meta: { item: { id: 9201 } } },
  { id: 6, type: 'TOURNAMENT', children: ids(301, 302) },
  { id: 7, type: 'RAFFLES', children: ids(201, 202) },
  { id: 8, type: 'HALL_OF_FAME', meta: { hallOfFame: [{ id: 401 }], winCount: 5 } },
  { id: 9, type: 'GAMES', title: 'Picked by the house', children: ids(1002, 1005, 1009, 1011, 1014) },
  {
    id: 10,
    type: 'ALL_TIME_HIGHS',
    meta: {
      partialResults: {
        icon: { src: '/alltimehighs/all-time-high-coins.png' },
        description: 'Room for your next big one',
      },
      noResults: {
        icon: { src: '/alltimehighs/all-time-high-coins.png' },
        description: 'Your best wins will hang here',
      },
    },
  },
  { id: 11, type: 'PROMOTION', meta: { sorting: 'dashboard' }, children: ids(503, 504) },
  { id: 12, type: 'DEFAULT_JACKPOT_WIDGET' },
  { id: 13, type: 'LATEST_WINNERS_FEED', title: 'Just won' },
];
