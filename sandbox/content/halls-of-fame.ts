/*
 * Holds two halls of fame and the wins that fill them at the start. A hall splits its bets into
 * tiers by stake, and may narrow them to named games. The sample rows become full wins only when
 * seedWins is called: it multiplies each stake, numbers the players and spaces the times. The
 * halls' own times, by contrast, are worked out once, when the module loads.
 */
import type { HallOfFame, HallOfFameTier } from '../../src/api/platform-layer/gamification-records';
import type { Bet } from '../back-office/account';
import type { AsWritten } from './as-written';
import { inHours } from './dates';

/**
 * The lower bound is left out and the upper one is included, so neighbouring tiers can share a
 * number. With [0, 100] and [100, Infinity], a stake of 100 belongs to the first alone, and 101 to
 * the second.
 */
interface Tier extends AsWritten<HallOfFameTier> {
  /** Bets count from more than the first of these cents up to the second. */
  stakes: [above: number, upTo: number];
}

/**
 * Promotion pages refer to a hall by its id, written there as text ('401', '402'), so an id
 * changed here must change there too.
 */
export interface Hall extends AsWritten<HallOfFame> {
  startsAt: string;
  expiresAt: string;
  /** All games count without them. */
  games?: string[];
  /**
   * The ranges should meet without a gap, or a stake between them would find no tier.
   */
  tiers: Tier[];
}

export const hallsOfFame: Hall[] = [
  {
    id: 401,
    active: true,
    startsAt: inHours(-60),
    expiresAt: inHours(108),
    promotions: [510],
    localisation: {
      DEFAULT: {
        name: 'Wall of the week',
        description: 'The highest multipliers of seven days.',
        thumbnail: { src: '/promotions/wall-of-the-week.jpg' },
      },
      fi_FI: {
        name: 'Viikon seinä',
        description: 'Seitsemän päivän korkeimmat kertoimet.',
        thumbnail: { src: '/promotions/wall-of-the-week.jpg' },
      },
      fr_CA: {
        name: 'Le mur de la semaine',
        description: 'Les multiplicateurs les plus élevés de sept jours.',
        thumbnail: { src: '/promotions/wall-of-the-week.jpg' },
      },
    },
    tiers: [
      {
        id: 411,
        stakes: [0, 100],
        localisation: {
          DEFAULT: { name: 'Small stakes', description: 'Bets up to {1}' },
          fi_FI: { name: 'Pienet panokset', description: 'Enintään {1}' },
          fr_CA: { name: 'Petites mises', description: "Jusqu'à {1}" },
        },
      },
      {
        id: 412,
        stakes: [100, Number.POSITIVE_INFINITY],
        localisation: {
          DEFAULT: { name: 'Large stakes', description: 'Bets above {1}' },
          fi_FI: { name: 'Suuret panokset', description: 'Yli {1}' },
          fr_CA: { name: 'Grandes mises', description: 'Plus de {1}' },
        },
      },
    ],
  },
  {
    id: 402,
    active: true,
    startsAt: inHours(-2),
    expiresAt: inHours(150),
    promotions: [509],
    games: ['Comet Crash', 'Kite Escape'],
    localisation: {
      DEFAULT: {
        name: 'Highest climbs',
        description: 'Who lets go last in rocket week?',
        thumbnail: { src: '/promotions/rocket-week.jpg' },
      },
    },
    tiers: [
      {
        id: 421,
        stakes: [0, Number.POSITIVE_INFINITY],
        localisation: { DEFAULT: { name: 'All stakes' } },
      },
    ],
  },
];

/** A round that may be remembered, and who played it. */
export interface Win extends Omit<Bet, 'vendor'> {
  /**
   * Counted up from 800001 by the position of the row, so the ten seeds end at 800010.
   */
  externalUserId: string;
  userInitials: string;
  currency: string;
}

/**
 * Multiplier and stake are both numbers, so the compiler won't notice them swapped: the win would
 * stay the same, but the stake would land in the wrong tier.
 */
type Row = [initials: string, multiplier: number, stake: number, game: string];

/**
 * Position matters: the first row is dated at -3 hours, the tenth at -30, all within the 60 hours
 * since hall 401 began. A row put in the middle shifts the ids and times of those after it. Seven
 * stakes are at most 100 and three are above, so both tiers of that hall get entries. The first
 * row wins 4210 × 50 = 210500.
 */
const rows: Row[] = [
  ['AK', 4210, 50, 'Nine Paper Dragons'],
  ['TS', 2875, 20, 'Midnight Orchard'],
  ['MV', 1940, 100, 'Moss King'],
  ['JO', 1102, 50, 'Book One'],
  ['RN', 985, 20, 'Salt and Thunder'],
  ['LE', 640, 100, 'Seven Kettles'],
  ['HU', 412, 60, 'The Tea Thief'],
  ['PB', 1512, 500, 'Glacier Run'],
  ['CW', 870, 200, 'Foxglove Fortune'],
  // A game that has left the catalogue since.
  ['DI', 455, 1000, 'The Old Carousel'],
];

/** What other players than the sandbox's own have won so far. */
export const seedWins = (): Win[] =>
  rows.map(([userInitials, multiplier, stake, game], index) => ({
    externalUserId: String(800_001 + index),
    userInitials,
    currency: 'EUR',
    game,
    stake,
    win: multiplier * stake,
    time: Date.parse(inHours(-3 * (index + 1))),
  }));
