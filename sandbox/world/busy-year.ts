import type { ActiveBonus, BonusHistoryEntry } from '../../src/api/back-office/bonuses';
import type { BonusStatus } from '../../src/constants/bonuses';
import type { Bet, MoneyMovement } from '../back-office/account';
import { newBonus } from '../back-office/bonuses';
import type { AsWritten } from '../content/as-written';
import { pick, seededRandom } from '../content/seeded-random';

const MINUTE = 60 * 1000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;
const DAYS = 365;

const games = [
  ['Midnight Orchard', 'Copper Fox'],
  ['Seven Kettles', 'Copper Fox'],
  ['Nine Paper Dragons', 'Paper Lantern'],
  ['Moss King', 'Quiet Giant'],
  ['Salt and Thunder', 'Quiet Giant'],
  ['Blue Room Roulette', 'Tidewater Live'],
  ['Community jackpot', 'thrilltech'],
] as const;

interface Year {
  cash: number;
  bets: Bet[];
  movements: MoneyMovement[];
}

/** Somebody who plays most evenings: some 10,000 bets with the payments behind them, to the cent. */
export function playForAYear(): Year {
  const random = seededRandom('a busy year');
  const year: Year = { cash: 0, bets: [], movements: [] };
  const move = (type: string, amount: number, time: number, extra?: Partial<MoneyMovement>) => {
    const id = String(600_001 + year.movements.length);
    year.movements.push({ id, type, amount, time, status: 'SUCCESS', ...extra });
  };

  for (let day = DAYS; day >= 0; day--) {
    let time = Date.now() - day * DAY - 2 * HOUR;
    const [game, vendor] = pick(random, games);
    for (let round = 0; round < 28; round++) {
      const stake = pick(random, [20, 50, 100, 125, 250]);
      if (year.cash < stake) {
        move('REAL_CASH_DEPOSIT', 2_000, time - MINUTE);
        year.cash += 2_000;
      }
      const win = random() < 0.3 ? Math.round(stake * (1 + random() * 4.2)) : 0;
      year.cash += win - stake;
      year.bets.push({ game, vendor, stake, win, time });
      time += Math.round(random() * 2 * MINUTE);
    }
    if (year.cash > 6_000) {
      move('REAL_CASH_WITHDRAW', 3_550, time, { fee: { type: 'fixed', amount: 2 } });
      year.cash -= 3_550;
    }
    if (day % 90 === 45) {
      move('REAL_CASH_ADDITION_BY_CS', 1_050, time);
      year.cash += 1_050;
    }
  }
  return year;
}

const endings: [BonusStatus, reason?: string][] = [
  ['BONUS_ISSUED_OFFER', 'WAGERING_COMPLETED'],
  ['BONUS_ISSUED_OFFER', 'LOST_AMOUNT'],
  ['BONUS_ISSUED_OFFER', 'THRESHOLD_REACHED'],
  ['DROPPED'],
  ['EXPIRED'],
];

/** More of them than one page holds, two a day. */
export const pastBonusesOfAMonth = (): BonusHistoryEntry[] =>
  Array.from({ length: 56 }, (_, index) => {
    const [bonusState, statusChangeReason] = endings[index % endings.length] ?? ['EXPIRED'];
    const isCashReload = index % 4 === 3;
    return {
      offeredDate: Math.floor((Date.now() - (index + 1) * (DAY / 2)) / 1000),
      offeredRRP: isCashReload ? 15.5 : 0,
      offeredCRP: isCashReload ? 0 : 10,
      offeredDRP: isCashReload ? 0 : 5,
      wagerAmount: 300,
      bonusState,
      statusChangeReason,
    };
  });

/** One of each kind. */
export function activeBonuses(): AsWritten<ActiveBonus>[] {
  const money = newBonus(400_011, 1_550, 12_345);
  const reload = { ...newBonus(400_012, 2_000), offeredRRP: 2_000, offeredCRP: 0, currentCRP: 0 };
  const spins = {
    ...newBonus(400_013, 0),
    isFreeSpinBonus: true,
    freeSpinCount: 20,
    freeSpinGameIds: ['m-midnight-orchard'],
  };
  return [money, { ...reload, offeredDate: Date.now() - 3 * DAY }, spins];
}
