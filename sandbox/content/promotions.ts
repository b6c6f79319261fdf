import type { Promotion } from '../../src/api/platform-layer/promotion-choice';
import { inHours } from './dates';

const picture = (name: string) => ({
  mobile: `/promotions/${name}.jpg`,
  desktop: `/promotions/${name}-wide.jpg`,
});

const button = (id: number, name: string, link: string, ...tags: string[]) => ({
  [`cta${id}`]: {
    id,
    body: { type: 'primary', mode: 'full', name, link, tags: tags.map((tag) => ({ name: tag })) },
  },
});

const terms = { hasTerms: true, content: '<p>One for each player. General terms apply.</p>' };
const inApp = [{ name: 'display:both' }, { name: 'authentication:all' }];

export const promotions: Promotion[] = [
  {
    id: 501,
    slug: 'welcome',
    name: 'Welcome offer',
    title: 'Your first deposit counts double',
    caption: 'Welcome to Zevlora',
    description: '<p>100 % up to €100, and a seat at every table.</p>',
    image: picture('welcome'),
    isOngoing: true,
    isWelcomeOffer: true,
    affiliateIds: [],
    ctas: {
      ...button(1, 'Join now', '/register', 'authentication:logged-out'),
      ...button(2, 'Deposit', '/deposit', 'authentication:logged-in'),
    },
    tags: inApp,
    publishPath: '/promotions/welcome_en_ROW.json',
    terms,
  },
  {
    id: 502,
    slug: 'welcome-night-readers',
    name: 'Welcome offer of the Night Readers',
    title: 'For readers: 150 % up to €150',
    caption: 'Sent by the Night Readers',
    description: '<p>Your magazine has done some haggling.</p>',
    image: picture('night-readers'),
    isOngoing: true,
    isWelcomeOffer: true,
    affiliateIds: ['77'],
    ctas: button(1, 'Join now', '/register', 'authentication:logged-out'),
    tags: inApp,
    publishPath: '/promotions/welcome-night-readers_en_ROW.json',
    terms,
  },
  {
    id: 503,
    slug: 'lantern-festival',
    name: 'Lantern festival',
    title: 'Lantern festival: €20,000 in the harbour',
    caption: 'Raffle',
    description: '<p>Each €50 you wager lights a lantern. A thousand of them win.</p>',
    image: picture('lantern-festival'),
    isOngoing: true,
    expiresAt: inHours(96),
    ctas: button(1, 'Play', '/games/harbour-of-lanterns'),
    tags: inApp,
    publishPath: '/promotions/lantern-festival_en_ROW.json',
    terms,
  },
  {
    id: 504,
    slug: 'orchard-race',
    name: 'Orchard race',
    title: 'The orchard race',
    caption: 'Tournament',
    description: '<p>Three evenings, one table of ranks, €5,000 to share.</p>',
    image: picture('orchard-race'),
    isOngoing: true,
    expiresAt: inHours(30),
    ctas: button(1, 'Join the race', '/games/midnight-orchard'),
    tags: inApp,
    publishPath: '/promotions/orchard-race_en_ROW.json',
    terms,
  },
  {
    id: 505,
    slug: 'desktop-only',
    name: 'Big screen week',
    title: 'Big screen week',
    caption: 'At your desk only',
    description: '<p>Free spins on large screens.</p>',
    image: picture('big-screen'),
    isOngoing: true,
    tags: [{ name: 'display:web-only' }],
    terms,
  },
];
