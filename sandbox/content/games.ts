import type { GameRecord } from '../../src/api/platform-layer/games';
import { LEGISLATIONS } from '../../src/constants/legislations';

const makers = {
  'Copper Fox': 'copperfox',
  'Paper Lantern': 'paperlantern',
  'Quiet Giant': 'quietgiant',
  'Tidewater Live': 'tidewater',
} as const;

type Row = [name: string, maker: keyof typeof makers, tag: string, extra?: Partial<GameRecord>];

const rows: Row[] = [
  ['Book One', 'Paper Lantern', 'adventure'],
  ['Harbour of Lanterns', 'Paper Lantern', 'new', { hasJackpot: true }],
  ['Nine Paper Dragons', 'Paper Lantern', 'popular'],
  ['The Tea Thief', 'Paper Lantern', 'adventure'],
  ['Midnight Orchard', 'Copper Fox', 'popular', { hasJackpot: true }],
  ['Foxglove Fortune', 'Copper Fox', 'popular'],
  ['Tin Soldier Parade', 'Copper Fox', 'classic'],
  ['Seven Kettles', 'Copper Fox', 'classic'],
  ['Moss King', 'Quiet Giant', 'adventure', { hasJackpot: true }],
  ['Glacier Run', 'Quiet Giant', 'new'],
  ['Salt and Thunder', 'Quiet Giant', 'popular'],
  ['Comet Crash', 'Quiet Giant', 'crash'],
  ['Kite Escape', 'Copper Fox', 'crash'],
  ['Blue Room Roulette', 'Tidewater Live', 'roulette', { isLiveGame: true }],
  ['Pier Seven Blackjack', 'Tidewater Live', 'blackjack', { isLiveGame: true }],
  ['Lighthouse Baccarat', 'Tidewater Live', 'baccarat', { isLiveGame: true }],
];

const slugOf = (name: string) => name.toLowerCase().replaceAll(' ', '-');

export const seedGames = (): GameRecord[] =>
  rows.map(([name, maker, tag, extra], index) => {
    const slug = slugOf(name);
    const meta = { thumbnail: { src: `/games/${slug}.jpg` } };
    return {
      id: 1001 + index,
      slug,
      name,
      mobileGameId: `m-${slug}`,
      desktopGameId: `d-${slug}`,
      isLiveGame: false,
      provider: { name: maker, externalKey: makers[maker] },
      tags: [{ id: tag, name: tag }],
      categories: [{ id: tag, name: tag }],
      restrictions: [],
      licenses: Object.values(LEGISLATIONS).map((key) => ({ key })),
      positions: { ROW: index + 1 },
      localisation: { DEFAULT: { name, meta } },
      meta,
      demoModeLoggedOut: !extra?.isLiveGame,
      ...extra,
    };
  });
