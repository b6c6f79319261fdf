import { Engine, type TopLevelCondition } from 'json-rules-engine';
import type { GameRecord } from '#/api/platform-layer/games';

/** What the operator's rules may ask about a player. */
export interface RestrictionFacts {
  countryByIp?: string;
  /** Country and region of the IP address, such as "CA:ON". */
  regionOfAction?: string;
  countryOfRegistration?: string;
}

type Verdict = 'open' | 'closed' | 'unreadable';

/**
 * A game is offered under a licence that it holds, when its restrictions are silent or name that licence, and none
 * of those that do applies to the player. `unreadable` lists games whose rules cannot be read: they may be barred
 * by law, so they are not offered.
 */
export async function applyRestrictions(games: GameRecord[], facts: RestrictionFacts, legislation: string) {
  const verdicts = new Map<string, Verdict>();
  const candidates = games.flatMap((game) => {
    const { mobileGameId, restrictions, licenses } = game;
    if (!mobileGameId || !restrictions || !licenses?.some(({ key }) => key === legislation)) return [];
    const rules = restrictions
      .filter((restriction) => restriction.conditions && restriction.licenses?.includes(legislation))
      .map(({ conditions }) => JSON.stringify(conditions));
    return rules.length || !restrictions.length ? [{ game, rules }] : [];
  });

  // Thousands of games share a few rules: each runs once.
  const distinctRules = [...new Set(candidates.flatMap(({ rules }) => rules))];
  await Promise.all(distinctRules.map(async (rule) => verdicts.set(rule, await judge(rule, facts))));

  const withVerdict = (wanted: Verdict) => (rule: string) => verdicts.get(rule) === wanted;
  return {
    allowed: candidates.filter(({ rules }) => rules.every(withVerdict('open'))).map(({ game }) => game),
    unreadable: candidates
      .filter(({ rules }) => rules.some(withVerdict('unreadable')))
      .map(({ game }) => game),
  };
}

/** The conditions say when a game is closed. */
async function judge(rule: string, facts: RestrictionFacts): Promise<Verdict> {
  try {
    const conditions = JSON.parse(rule) as TopLevelCondition;
    const engine = new Engine([{ conditions, event: { type: 'game.checkRestrictions' } }], {
      allowUndefinedFacts: true,
    });
    const { failureResults } = await engine.run({ ...facts });
    return failureResults.length ? 'open' : 'closed';
  } catch {
    return 'unreadable';
  }
}
