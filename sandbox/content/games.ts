import type { GameRecord } from '../../src/api/platform-layer/games';
import { LEGISLATIONS } from '../../src/constants/legislations';
import { slotThemes, type ThemeName } from './game-themes';
import { pick, seededRandom, shuffle } from './seeded-random';

/** A game of this operator: the index leaves out what only the drawing of its picture needs. */
/** Some categories are counted. */
export const CRASH_CATEGORY = 12;

export interface SandboxGame extends GameRecord {
  theme: ThemeName;
}

const makers = {
  'Copper Fox': 'copperfox',
  'Paper Lantern': 'paperlantern',
  'Quiet Giant': 'quietgiant',
  'Velvet Anvil': 'velvetanvil',
  'Juniper Nine': 'junipernine',
  'Marble Kite': 'marblekite',
  'Candlewick Games': 'candlewick',
  'Ember Yard': 'emberyard',
  'Tidewater Live': 'tidewater',
  'Saltbox Live': 'saltbox',
} as const;
type Maker = keyof typeof makers;

const liveMakers: Maker[] = ['Tidewater Live', 'Saltbox Live'];
const slotMakers = (Object.keys(makers) as Maker[]).filter((maker) => !liveMakers.includes(maker));

interface Sketch extends Partial<GameRecord> {
  name: string;
  maker: Maker;
  theme: ThemeName;
  labels: string[];
}

type Row = [name: string, maker: Maker, theme: ThemeName, label: string, extra?: Partial<GameRecord>];

/** The games that journeys and promotions know by name; open to everybody. */
const knownGames: Row[] = [
  ['Book One', 'Paper Lantern', 'desert', 'adventure'],
  ['Harbour of Lanterns', 'Paper Lantern', 'lantern', 'new', { hasJackpot: true }],
  ['Nine Paper Dragons', 'Paper Lantern', 'lantern', 'popular'],
  ['The Tea Thief', 'Paper Lantern', 'night', 'adventure'],
  ['Midnight Orchard', 'Copper Fox', 'orchard', 'popular', { hasJackpot: true }],
  ['Foxglove Fortune', 'Copper Fox', 'jungle', 'popular'],
  ['Tin Soldier Parade', 'Copper Fox', 'clockwork', 'classic'],
  ['Seven Kettles', 'Copper Fox', 'orchard', 'classic'],
  ['Moss King', 'Quiet Giant', 'north', 'adventure', { hasJackpot: true }],
  ['Glacier Run', 'Quiet Giant', 'north', 'new'],
  ['Salt and Thunder', 'Quiet Giant', 'sea', 'popular'],
  ['Comet Crash', 'Quiet Giant', 'climb', 'crash'],
  ['Kite Escape', 'Copper Fox', 'climb', 'crash'],
  ['Blue Room Roulette', 'Tidewater Live', 'roulette', 'roulette', { isLiveGame: true }],
  ['Pier Seven Blackjack', 'Tidewater Live', 'cards', 'blackjack', { isLiveGame: true }],
  ['Lighthouse Baccarat', 'Tidewater Live', 'cards', 'baccarat', { isLiveGame: true }],
];

const tables = { Roulette: 'roulette', Blackjack: 'cards', Baccarat: 'cards', 'Sic Bo': 'dice' } as const;
const rooms =
  'Velvet Riviera Emerald Gallery Balcony Winter_Garden Conservatory Orient Mezzanine Copper'.split(' ');
const climbs = 'Skylark Paper_Plane Lantern Dragonfly Zeppelin Feather Cloudberry Firework'.split(' ');

const pairs = (first: readonly string[], second: readonly string[]) =>
  first.flatMap((one) => second.map((other) => `${one.replace('_', ' ')} ${other}`));

const GAMES_OF_A_THEME = 28;

function* sketchGames(random: () => number): Generator<Sketch> {
  for (const [theme, { first, second }] of Object.entries(slotThemes)) {
    const names = shuffle(random, pairs(first.split(' '), second.split(' ')));
    for (const name of names.slice(0, GAMES_OF_A_THEME)) {
      const label = pick(random, ['new', 'popular', 'classic', 'adventure', 'adventure']);
      const hasJackpot = random() < 0.12;
      const labels = [label, theme, ...(hasJackpot ? ['jackpot'] : [])];
      yield { name, maker: pick(random, slotMakers), theme: theme as ThemeName, labels, hasJackpot };
    }
  }
  for (const [table, theme] of Object.entries(tables)) {
    const labels = [table.toLowerCase().replace(' ', '-')];
    for (const name of pairs(rooms, [table])) {
      yield { name, maker: pick(random, liveMakers), theme, labels, isLiveGame: true };
    }
    yield { name: `Classic ${table}`, maker: pick(random, slotMakers), theme, labels: [...labels, 'table'] };
  }
  for (const name of pairs(climbs, ['Climb', 'Crash'])) {
    yield { name, maker: pick(random, slotMakers), theme: 'climb', labels: ['crash'] };
  }
}

const everywhere = Object.values(LEGISLATIONS);
const closedIn = (conditions: unknown) => [{ licenses: everywhere, conditions }];

/** Most games are open; some are closed to a country, to a region or to players from somewhere. */
function pickRestrictions(random: () => number): GameRecord['restrictions'] {
  const kind = random();
  if (kind < 0.8) return [];
  if (kind < 0.9)
    return closedIn({ any: [{ fact: 'countryByIp', operator: 'in', value: ['NO', 'EE', 'IN'] }] });
  if (kind < 0.95) return closedIn({ any: [{ fact: 'regionOfAction', operator: 'equal', value: 'CA:ON' }] });
  return closedIn({
    any: [
      { fact: 'countryByIp', operator: 'equal', value: 'IE' },
      { fact: 'countryOfRegistration', operator: 'in', value: ['FI', 'IE'] },
    ],
  });
}

const slugOf = (name: string) => name.toLowerCase().replaceAll(' ', '-');

function toGame({ maker, labels, ...sketch }: Sketch, index: number): SandboxGame {
  const { name, theme, isLiveGame = false } = sketch;
  const slug = slugOf(name);
  const thumbnail = { src: `/games/${slug}.jpg` };
  const meta = labels.includes('new') ? { thumbnail, sticker: { src: '/stickers/new.png' } } : { thumbnail };
  const tags = [...labels, ...(isLiveGame ? ['live'] : [])].map((label) => ({ id: label, name: label }));
  return {
    id: 1001 + index,
    slug,
    mobileGameId: `m-${slug}`,
    desktopGameId: `d-${slug}`,
    type: isLiveGame ? 'live' : theme === 'climb' ? 'crash' : labels.includes('table') ? 'table' : 'slots',
    provider: { name: maker, externalKey: makers[maker] },
    tags,
    categories: tags,
    restrictions: [],
    licenses: everywhere.map((key) => ({ key })),
    positions: { ROW: index + 1 },
    localisation: { DEFAULT: { name, meta }, ...localise(name) },
    meta,
    demoModeLoggedOut: !isLiveGame,
    ...sketch,
    isLiveGame,
  };
}

export function seedGames(): SandboxGame[] {
  const random = seededRandom('games');
  const known = knownGames.map(
    ([name, maker, theme, label, extra]) =>
      ({ name, maker, theme, labels: [label], ...extra }) satisfies Sketch,
  );
  const others = shuffle(random, [...sketchGames(random)]).map((sketch) => ({
    ...sketch,
    restrictions: pickRestrictions(random),
    licenses: everywhere.filter(() => random() < 0.95).map((key) => ({ key })),
  }));
  return [...known, ...others].map(toGame);
}

/** What the operator's configuration says about games. */
export const gameSettings = {
  general_tmb_badge: { tag: 'jackpot', watermark: 'jackpot.png' },
  providers_tmb_badge: Object.fromEntries(liveMakers.map((maker) => [makers[maker], `${makers[maker]}.png`])),
  lobby_games_config: { tags: { popularSearchTagId: 'popular', popularLiveSearchTagId: 'live' } },
  live_spins_config: { liveSpinsSlug: 'blue-room-roulette', liveSpinsSdkConfig: { casino: 'sandbox' } },
};

const translations: Record<string, Record<string, string>> = {
  'Midnight Orchard': { fi_FI: 'Keskiyön hedelmätarha', fr_CA: 'Le verger de minuit' },
  'Seven Kettles': { fi_FI: 'Seitsemän pannua', fr_CA: 'Sept bouilloires' },
  'Moss King': { fi_FI: 'Sammalkuningas', fr_CA: 'Le roi des mousses' },
  'Salt and Thunder': { fi_FI: 'Suolaa ja ukkosta', fr_CA: 'Sel et tonnerre' },
};

const localise = (name: string) =>
  Object.fromEntries(
    Object.entries(translations[name] ?? {}).map(([locale, text]) => [locale, { name: text }]),
  );
