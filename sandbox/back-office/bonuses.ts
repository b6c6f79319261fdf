import type { ActiveBonus } from '../../src/api/back-office/bonuses';
import type { AsWritten } from '../content/as-written';
import type { Player } from '../world/players';
import type { World } from '../world/world';
import { type PlayerHandler, pageOf, Refusal } from './answers';

const DAY = 24 * 60 * 60 * 1000;

/** Bonus money that has to be wagered thirty times; in cents. */
export const newBonus = (ecrBonusId: number, cents: number, wagered = 0): AsWritten<ActiveBonus> => ({
  ecrBonusId,
  offeredDate: Date.now(),
  expiredDate: Date.now() + 30 * DAY,
  offeredRRP: 0,
  offeredCRP: cents,
  offeredDRP: 0,
  currentCRP: cents,
  currentWRP: 0,
  currentDRP: 0,
  wagerAmount: cents * 30,
  currentWagerAmount: wagered,
  distanceToRelease: cents * 30 - wagered,
  priority: 1,
  bonusCategory: 'CASHOUT_RESTRICT',
});

export function grantBonus(world: World, player: Player, cents: number): void {
  player.bonuses.push(newBonus(Number(world.nextId()), cents));
  player.bonus += cents;
  world.events.emit('balance', player, 'BONUS_OFFER');
}

/** What is left of the bonus is lost; the history keeps it in currency units and seconds. */
export function dropBonus(world: World, player: Player, ecrBonusId: unknown): void {
  const bonus = player.bonuses.find((each) => each.ecrBonusId === Number(ecrBonusId));
  if (!bonus) throw new Refusal(70002, 'INVALID_BONUS_ID');
  player.bonuses = player.bonuses.filter((each) => each !== bonus);
  player.bonus -= bonus.currentCRP;
  player.pastBonuses.push({
    offeredDate: Math.floor(Number(bonus.offeredDate) / 1000),
    offeredRRP: bonus.offeredRRP / 100,
    offeredCRP: bonus.offeredCRP / 100,
    offeredDRP: bonus.offeredDRP / 100,
    wagerAmount: bonus.wagerAmount / 100,
    bonusState: 'DROPPED',
  });
  world.events.emit('balance', player, 'BONUS_DROPPED');
}

export const bonusHandlers: Record<string, PlayerHandler> = {
  'bonus/getActiveBonusListForECR': ({ bonuses }) => ({ ecrBonusDataList: bonuses }),
  'bonus/getBonusHistoryForUser': ({ pastBonuses }, body) => {
    const wanted = body.bonusStatus as string[];
    const entries = pastBonuses
      .filter(({ bonusState = '' }) => wanted.includes(bonusState))
      .map((bonus) => ({ bonus, time: Number(bonus.offeredDate) * 1000 }));
    return { bonusHistoryData: pageOf(entries, body).map(({ bonus }) => bonus) };
  },
  'bonus/dropBonus': (player, { ecrBonusId }, world) => {
    dropBonus(world, player, ecrBonusId);
  },
};
