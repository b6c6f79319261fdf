/*
 * Holds the sandbox's bonuses, instant bonuses and cashbacks as plain lists. Amounts in braces,
 * such as `{100}`, stay as written here; nothing in this module turns them into money. The three
 * lists number their entries from 9001, 9101 and 9201, so their ids do not overlap.
 */
import type { RewardRecord } from '../../src/api/platform-layer/bonus';
import type { Cashback } from '../../src/api/platform-layer/rewards';
import type { AsWritten } from './as-written';
import { inHours } from './dates';

interface Reward extends AsWritten<RewardRecord> {
  /**
   * Has to agree with the amount that the texts promise, as nothing derives one from the other.
   * `HELLO100` says `{100}` and has 100 here; `FOXGLOVE20` offers 20 spins at ten cents, which
   * makes 2.
   */
  maxOffer: number;
  /** Of a deposit, up to `maxOffer`. */
  percentage?: number;
  /** Still listed, but no longer to be had: claiming it is refused. */
  isWithdrawn?: boolean;
}

/**
 * Shared by the entries that set `hasTerms`, so an edit changes the terms of all of them at once.
 */
const terms = '<p>Wager the bonus thirty times within thirty days. One for each player.</p>';

/**
 * Entries that ask for a deposit also carry `minDeposit` and `percentage`; the free ones have
 * neither. At 50% up to 50, `ORCHARD50` reaches its limit with a deposit of 100. The `promotion`
 * of the welcome bonus is the id of the `welcome` offer in the promotions, so the two must change
 * together.
 */
export const rewards: Reward[] = [
  {
    id: 9001,
    bonusId: 7001,
    code: 'HELLO100',
    type: 'RELOAD_BONUS',
    qualification: 'DEPOSIT',
    order: 1,
    minDeposit: 10,
    maxOffer: 100,
    percentage: 100,
    thumbnail: '/promotions/welcome.jpg',
    name: 'Welcome bonus',
    header: '<p>Welcome</p>',
    content: '<p>100% up to {100}</p>',
    description: '<p>Your first deposit counts double.</p>',
    validityDays: 30,
    hasTerms: true,
    terms,
    isWelcomeOffer: true,
    hasBoostedOffer: true,
    boostedOffer: { description: 'Plus 20 free spins if you hurry', hours: 12, minutes: 30 },
    promotion: 501,
  },
  {
    id: 9002,
    bonusId: 7002,
    code: 'LANTERN5',
    type: 'RELOAD_BONUS',
    qualification: 'FREE',
    order: 2,
    maxOffer: 5,
    thumbnail: '/promotions/lantern-festival.jpg',
    name: 'Lantern money',
    header: '<p>On the house</p>',
    content: '<p>{5} to play with</p>',
    description: '<p>Somebody left a lantern on for you. Take it.</p>',
    validityDays: 7,
    hasTerms: true,
    terms,
  },
  {
    id: 9003,
    bonusId: 7003,
    code: 'ORCHARD50',
    type: 'HYBRID',
    qualification: 'DEPOSIT',
    order: 3,
    minDeposit: 20,
    maxOffer: 50,
    percentage: 50,
    thumbnail: '/promotions/orchard-race.jpg',
    name: 'Orchard evening',
    header: '<p>This week</p>',
    content: '<p>50% up to {50}</p>',
    description: '<p>And 30 free spins in Midnight Orchard.</p>',
    validityDays: 14,
    hasTerms: true,
    terms,
    game: { id: 1005, slug: 'midnight-orchard' },
  },
  {
    id: 9004,
    bonusId: 7004,
    code: 'FLASH10',
    type: 'RELOAD_BONUS',
    qualification: 'FREE',
    order: 4,
    maxOffer: 10,
    thumbnail: '/promotions/rocket-week.jpg',
    name: 'Flash offer',
    header: '<p>First come</p>',
    content: '<p>{10} for the quick</p>',
    description: '<p>For the first hundred players only.</p>',
    validityDays: 1,
    isWithdrawn: true,
  },
  {
    id: 9005,
    bonusId: 7005,
    code: 'FOXGLOVE20',
    type: 'FREE_SPINS',
    qualification: 'FREE',
    order: 5,
    maxOffer: 2,
    thumbnail: '/promotions/orchard-race.jpg',
    name: 'Foxglove spins',
    header: '<p>Free spins</p>',
    content: '<p>20 spins in Foxglove Fortune</p>',
    description: '<p>Ten cents each, and what you win is yours.</p>',
    validityDays: 7,
    game: { id: 1006, slug: 'foxglove-fortune' },
  },
];

/**
 * The figures in a description are text only: changing `{20}` or `{25}` alters what is read and no
 * other field.
 */
export const instantBonuses = [
  { id: 9101, name: 'Friday top-up', description: 'Deposit {20}, play with {25}', exposure: 10 },
  { id: 9102, name: 'Night owl', description: 'Ten free spins after midnight', exposure: 5 },
];

/**
 * One entry for each state: a weekly one that needs opting in and cannot be claimed yet, with
 * `expiresAt`, and one ready to claim, with `claimExpiresAt` instead. Both times are set when the
 * module loads, 72 and 20 hours on. `eligibleAward` is a fixed amount, not worked out from
 * `percentageValue`.
 */
export const cashbacks: (AsWritten<Cashback> & { progress: { eligibleAward: number } })[] = [
  {
    id: 9201,
    bonusId: 7201,
    campaignId: 8201,
    name: 'Weekly cashback',
    title: 'Weekly cashback',
    content: '<p>10% of what the week took comes back on Monday.</p>',
    terms: '<p>Up to {200} a week, paid in cash.</p>',
    termsTitle: 'How it works',
    type: 'WEEKLY',
    status: 'ACTIVE',
    percentageValue: 10,
    optInRequired: true,
    instantClaim: false,
    isClaimableOfferValid: false,
    expiresAt: inHours(72),
    progress: { eligibleAward: 12 },
  },
  {
    id: 9202,
    bonusId: 7202,
    campaignId: 8202,
    name: 'Second chance',
    title: 'Second chance',
    content: '<p>Last week was not yours. This is.</p>',
    terms: '<p>Paid in cash, nothing to wager.</p>',
    termsTitle: 'How it works',
    type: 'INSTANT',
    status: 'CLAIMABLE',
    percentageValue: 15,
    optInRequired: false,
    instantClaim: true,
    isClaimableOfferValid: true,
    claimExpiresAt: inHours(20),
    progress: { eligibleAward: 8 },
  },
];
