import type {
  PrizeList,
  Raffle,
  SplashGame,
  SplashGameNavigation,
  Tournament,
} from '../../src/api/platform-layer/gamification-records';
import type { AsWritten } from './as-written';
import { inHours } from './dates';

type RunningRaffle = AsWritten<Raffle> &
  Required<Pick<AsWritten<Raffle>, 'expiresAt' | 'optedInPlayers' | 'boosters'>>;

/** All boosters multiply. */
export const raffles: (RunningRaffle & { payout: { wager: number } })[] = [
  {
    id: 201,
    name: 'Lantern festival',
    thumbnail: '/promotions/lantern-festival.jpg',
    expiresAt: inHours(96),
    active: true,
    isOptInRequired: true,
    optedInPlayers: 1284,
    promotion: 503,
    payout: { wager: 50 },
    boosters: [
      {
        period: 'DAY_RANGE',
        start: inHours(-24),
        end: inHours(48),
        applyTo: 'POINT',
        operation: 'MULTIPLY',
        value: 2,
        targetEntity: 'GAME',
        entities: [
          { id: 1002, name: 'Harbour of Lanterns' },
          { id: 1003, name: 'Nine Paper Dragons' },
        ],
      },
      {
        period: 'DAY_RANGE',
        start: inHours(-2),
        end: inHours(24),
        applyTo: 'POINT',
        operation: 'MULTIPLY',
        value: 1.5,
        targetEntity: 'ALL_GAMES',
        entities: [],
      },
    ],
  },
  {
    id: 202,
    name: 'A table for two',
    thumbnail: '/promotions/table-evening.jpg',
    expiresAt: inHours(20),
    active: true,
    isOptInRequired: false,
    optedInPlayers: 311,
    payout: { wager: 20 },
    boosters: [],
  },
];

/** `prize` is where the player goes afterwards. */
export const splashGames: (AsWritten<SplashGame> & { prize: AsWritten<SplashGameNavigation> })[] = [
  {
    id: 251,
    name: 'Spin the lighthouse',
    description: 'One turn of the lamp, one prize.',
    thumbnail: '/promotions/spin-the-lighthouse.jpg',
    type: 'WHEEL',
    expiresAt: inHours(24),
    participants: 402,
    promotion: 503,
    prize: { bonusType: 'FREE_SPINS', gameSlug: 'midnight-orchard' },
  },
  {
    id: 252,
    name: 'The harbour quiz',
    description: 'Three questions about boats.',
    thumbnail: '/promotions/harbour-quiz.jpg',
    type: 'QUIZ',
    expiresAt: inHours(6),
    participants: 87,
    prize: { bonusType: 'DEPOSIT', bonusId: 7003 },
  },
];

export const tournaments: (AsWritten<Tournament> & { expiresAt: string })[] = [
  {
    id: 301,
    name: 'The orchard race',
    description: '100 points for each {1} you wager in any game. The highest ranks share the pot.',
    thumbnail: { src: '/promotions/orchard-race.jpg' },
    startsAt: inHours(-20),
    expiresAt: inHours(30),
    active: true,
    payout: { minimumWager: '{0.20}' },
    prizePool: '{5000}',
    prizeListId: 351,
    promotions: [504],
    tnc: '<p>Ties go to whoever was there first.</p>',
  },
  {
    id: 302,
    name: 'Winter regatta',
    description: 'Live tables only. Bring a scarf.',
    thumbnail: { src: '/promotions/table-evening.jpg' },
    startsAt: inHours(12),
    expiresAt: inHours(84),
    active: true,
    payout: { minimumWager: '{1}' },
    prizePool: '{2500}',
    prizeListId: 351,
    promotions: [],
    tnc: '<p>Ties go to whoever was there first.</p>',
  },
];

/** Who plays in every tournament, with the points of the first morning. */
export const seedRivals = () =>
  ['AK', 'TS', 'MV', 'JO', 'RN', 'LE', 'PB', 'CW', 'DI', 'HU', 'SK', 'OA'].map((initials, index) => ({
    externalUserId: String(800_001 + index),
    initials,
    points: Math.round(1800 / (index + 1)),
  }));

const prize = (manual: string, tenantName = 'ZEVLORA') => ({
  tenantName,
  prize: { templateValues: { manual } },
});

/** The same list serves another brand of the operator. */
export const prizeLists: AsWritten<PrizeList>[] = [
  {
    id: 351,
    positions: {
      1: { a: prize('{2000}'), b: prize('A weekend in Tallinn', 'OTHERBRAND') },
      2: { a: prize('{1000}') },
      3: { a: prize('{500}') },
      4: { a: prize('100 free spins') },
      5: { a: prize('50 free spins') },
      6: { a: prize('20 free spins') },
      7: { a: prize('20 free spins') },
      8: { a: prize('20 free spins') },
    },
  },
];
