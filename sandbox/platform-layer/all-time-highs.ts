import type { AllTimeHigh } from '../../src/api/platform-layer/gamification-records';
import type { SandboxGame } from '../content/games';
import type { Player } from '../world/players';

const LISTED = 12;

/** The rounds that brought the player most for their stake, one for each game. */
export function toAllTimeHighs({ bets }: Player, games: readonly SandboxGame[]): AllTimeHigh[] {
  const best = new Map<string, Player['bets'][number]>();
  for (const bet of bets) {
    const known = best.get(bet.game);
    if (bet.win > bet.stake && (!known || bet.win / bet.stake > known.win / known.stake)) {
      best.set(bet.game, bet);
    }
  }
  return [...best.values()]
    .sort((one, other) => other.win / other.stake - one.win / one.stake)
    .slice(0, LISTED)
    .map(({ game, stake, win, time }) => ({
      gameId: games.find(({ name }) => name === game)?.mobileGameId ?? '',
      timestamp: time,
      winAmount: win / 100,
      winMultiplier: Math.round((100 * win) / stake) / 100,
      betSize: stake / 100,
    }));
}
