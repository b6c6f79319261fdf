/*
 * Builds a lobby by running a list of games through the rules of its sections. Small predicates
 * are combined into larger ones when the module loads, and each section row carries one of them.
 * buildLobby looks up the rows by lobby name, filters the games for each row and translates the
 * title. Since sections are filtered independently, a game may stand in several of them.
 */
import type { GameRecord } from '../../src/api/platform-layer/games';
import type { LobbyConfig, LobbySectionConfig } from '../../src/api/static-files/types';
import type { AsWritten } from './as-written';

type Rule = (game: GameRecord) => boolean;
/**
 * The title is also the key into the translations. Rewording it here alone makes the section fall
 * back to English in the other languages.
 */
type Row = [name: string, title: string, rows: number, rule: Rule];

/**
 * A missing flag counts as false, so such a game passes not(live).
 */
const live: Rule = ({ isLiveGame }) => Boolean(isLiveGame);
/**
 * One matching tag is enough. A game without tags gets an empty list and never matches.
 */
const tagged =
  (...names: string[]): Rule =>
  ({ tags = [] }) =>
    tags.some(({ name }) => names.includes(name));
/**
 * Takes any number of rules, not just two, and stops at the first that fails. With no rules at all
 * it would accept every game.
 */
const both =
  (...rules: Rule[]): Rule =>
  (game) =>
    rules.every((rule) => rule(game));
const not =
  (rule: Rule): Rule =>
  (game) =>
    !rule(game);

/**
 * Says nothing of live or not: a streamed roulette game passes as well, which is why the sections
 * pair this rule with live or not(live).
 */
const tables = tagged('roulette', 'blackjack', 'baccarat', 'sic-bo');
/**
 * Slots are what is left over. A game that is not live and has no tags is therefore a slot, and a
 * new kind of game must be excluded here to stay out of the slot sections.
 */
const slots = both(not(live), not(tables), not(tagged('crash')));
const liveTable = (name: string) => both(live, tagged(name));

/** By lobby name: what stands under what, from top to bottom. */
const lobbies: Record<string, Row[]> = {
  casino: [
    ['TopGames', 'Top games', 2, both(slots, tagged('popular'))],
    ['NewReleases', 'New this week', 1, both(slots, tagged('new'))],
    ['LiveSpins', 'Live streams', 1, live],
    ['Jackpots', 'Jackpots', 1, ({ hasJackpot }) => Boolean(hasJackpot)],
    ['Orchard', 'Fruit slots', 2, both(slots, tagged('orchard', 'sweets'))],
    ['Adventures', 'Adventures', 2, both(slots, tagged('jungle', 'desert', 'west'))],
    ['Legends', 'Legends of the north', 1, both(slots, tagged('north', 'lantern'))],
    ['Sea', 'Below the waves', 1, both(slots, tagged('sea'))],
    ['Space', 'Out of this world', 2, both(slots, tagged('space', 'gems'))],
    ['Night', 'After midnight', 1, both(slots, tagged('night'))],
    ['Classics', 'Classic slots', 2, both(slots, tagged('classic'))],
    ['Tables', 'Table games', 1, both(not(live), tables)],
  ],
  'live-casino': [
    ['Roulette', 'Roulette', 1, liveTable('roulette')],
    ['Blackjack', 'Blackjack', 1, liveTable('blackjack')],
    ['Baccarat', 'Baccarat', 1, liveTable('baccarat')],
    ['SicBo', 'Sic Bo', 1, liveTable('sic-bo')],
  ],
  'crash-games': [
    ['TopGames', 'Top crash games', 2, tagged('crash')],
    ['Tables', 'Quick tables', 2, both(not(live), tables)],
  ],
};

/**
 * By locale, then by English title. Gaps are allowed: 'Blackjack' has no Finnish entry and
 * 'Roulette' no French one, so both are shown as they stand.
 */
const titles: Record<string, Record<string, string>> = {
  fi_FI: {
    'Top games': 'Suosituimmat',
    'New this week': 'Viikon uutuudet',
    'Live streams': 'Suorat lähetykset',
    Jackpots: 'Jättipotit',
    'Fruit slots': 'Hedelmäpelit',
    Adventures: 'Seikkailut',
    'Legends of the north': 'Pohjolan tarut',
    'Below the waves': 'Aaltojen alla',
    'Out of this world': 'Avaruus ja aarteet',
    'After midnight': 'Keskiyön jälkeen',
    'Classic slots': 'Klassikot',
    'Table games': 'Pöytäpelit',
    Roulette: 'Ruletti',
    'Top crash games': 'Suositut crash-pelit',
    'Quick tables': 'Pikapöydät',
  },
  fr_CA: {
    'Top games': 'Les plus joués',
    'New this week': 'Nouveautés',
    'Live streams': 'En direct',
    Jackpots: 'Gros lots',
    'Fruit slots': 'Machines à fruits',
    Adventures: 'Aventures',
    'Legends of the north': 'Légendes du Nord',
    'Below the waves': 'Sous les vagues',
    'Out of this world': "L'espace et ses trésors",
    'After midnight': 'Après minuit',
    'Classic slots': 'Les classiques',
    'Table games': 'Jeux de table',
    'Top crash games': 'Crash : les plus joués',
    'Quick tables': 'Tables rapides',
  },
};

/**
 * Applied after the rule, so it counts matching games and keeps the first ones in the order given.
 */
const LONGEST_SECTION = 60;

/** The operator's lobby files, filled from whatever games there are. */
export function buildLobby(
  name: string,
  games: readonly GameRecord[],
  locale = '',
): AsWritten<LobbyConfig> | undefined {
  // An unknown lobby name leaves this undefined. Ids start at 700 in each lobby, so they are
  // unique only within one: the casino's twelve sections run from 700 to 711. A section that no
  // game fits stays in, with an empty list.
  const sections = lobbies[name]?.map(
    ([section, title, mobileRowCount, rule], index): AsWritten<LobbySectionConfig> => ({
      id: 700 + index,
      name: section,
      localizedName: titles[locale]?.[title] ?? title,
      order: index + 1,
      mobileRowCount,
      games: games
        .filter(rule)
        .slice(0, LONGEST_SECTION)
        .map(({ id, positions }) => ({ id, positions })),
    }),
  );
  // Passes the undefined of an unknown lobby on to the caller instead of returning a lobby without
  // sections.
  return sections && { sections, showLastPlayedGames: true, showAllGames: name !== 'crash-games' };
}
