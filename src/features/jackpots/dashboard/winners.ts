import type { ConvertedAmount, ThrillTechWinner } from 'connect-fe-thrilltech';
import { selectUserProfile } from '#/core/player/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { selectJackpotId } from '#/core/store/thrill-tech';

const DAY = 86_400_000;

/** Those of the last days, as many as the operator wants to show; all without such a number. */
export const filterRecentWinners = (winners: ThrillTechWinner[], days: number | undefined, now: number) =>
  days ? winners.filter(({ timestamp }) => timestamp >= now - days * DAY) : winners;

/** In the service's order. */
export const useLastWinners = (): ThrillTechWinner[] | undefined =>
  useAppSelector((state) => state.thrillTech.lastWinners[selectJackpotId(state) ?? '']);

/** Amounts without a rate keep their own currency and cannot be added to the others. */
export function addUpWins(winners: readonly ThrillTechWinner[]): ConvertedAmount | undefined {
  const currency = winners[0]?.userConvertedData.currency;
  if (!currency) return undefined;
  const amounts = winners.map(({ userConvertedData }) => userConvertedData);
  const value = amounts.reduce((sum, amount) => (amount.currency === currency ? sum + amount.value : sum), 0);
  return { value, currency };
}

/** Two letters that stand for a player without telling who it is. */
export function getAnonymousInitials(userId: string): string {
  const number = Number.parseInt(userId, 10) || 0;
  return [number, Math.floor(number / 26)].map((n) => String.fromCharCode(65 + (n % 26))).join('');
}

/** Players see their own initials, and those of nobody else. */
export function useGetUserInitials() {
  const { ecrExternalID, firstName, lastName } = useAppSelector(selectUserProfile) ?? {};
  const getUserInitials = (userId: string): string =>
    userId === ecrExternalID && firstName && lastName
      ? `${firstName.charAt(0)}${lastName.charAt(0)}`.toUpperCase()
      : getAnonymousInitials(userId);
  return { getUserInitials };
}
