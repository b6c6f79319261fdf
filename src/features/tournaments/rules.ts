import type { PrizeList, Tournament, TournamentParticipant } from '#/api/platform-layer/gamification-records';
import type { TranslationKey } from '#/constants/translation-keys';
import { getLocalisation } from '#/core/localisation/get-localisation';

/** Rows of a list that is not opened, and ranks shown of a tournament without prizes. */
export const MAX_ITEMS = 10;

/** One that is over counts as started, too. */
export const hasStarted = ({ startsAt }: Pick<Tournament, 'startsAt'>, now = Date.now()) =>
  !(startsAt && Date.parse(startsAt) > now);

/** What the button to join says. A player in a running tournament has none. */
export function getOptInTitle(isStarted: boolean, hasOptedIn = false): TranslationKey | undefined {
  if (hasOptedIn) return isStarted ? undefined : 'tournaments.spotReserved';
  return isStarted ? 'tournaments.join' : 'tournaments.register';
}

/** Those who would win something. */
export function getRankedParticipants(
  participants: readonly TournamentParticipant[],
  prizeList: PrizeList | undefined,
): TournamentParticipant[] {
  const ranks = Object.keys(prizeList?.positions ?? {}).map(Number);
  const last = ranks.length ? Math.max(...ranks) : MAX_ITEMS;
  return participants.filter(({ position }) => !(last > 0) || position <= last);
}

export function getPrize(prizeList: PrizeList | undefined, rank: number | string): string | undefined {
  const [entry] = Object.values(prizeList?.positions?.[rank] ?? {});
  const { localisation, templateValues } = entry?.prize ?? {};
  return (localisation && getLocalisation(localisation)) || templateValues?.manual;
}

/** In the order of the ranks; a rank without a prize of this brand is left out. */
export const getPrizeRanks = (prizeList: PrizeList | undefined): number[] =>
  Object.entries(prizeList?.positions ?? {})
    .filter(([, prizes]) => Object.keys(prizes).length)
    .map(([rank]) => Number(rank))
    .sort((one, other) => one - other);
