import type { WithdrawalFee } from '../../src/constants/payments';
import type { Player } from '../world/players';
import type { World } from '../world/world';
import type { Bet, MoneyMovement } from './account';
import { type PlayerHandler, pageOf, Refusal, seconds, textOf } from './answers';

const DEPOSIT = 'REAL_CASH_DEPOSIT';
const WITHDRAWAL = 'REAL_CASH_WITHDRAW';
const CANCELLED_WITHDRAWAL = 'REAL_CASH_CASHOUT_REVERSAL';

/** Of a withdrawal to the player's bank. */
export const BANK_FEE: WithdrawalFee = { type: 'fixed', amount: 1 };

const DEPOSIT_STATUS = {
  SUCCESS: 'txn_confirmed_success',
  PENDING: 'txn_initiated',
  FAILURE: 'txn_confirmed_failure',
} as const;

/** Cents in or out of the player's cash, entered in their history under the back office's name for it. */
export function changeBalance(
  world: World,
  player: Player,
  cents: number,
  type: string,
  status: MoneyMovement['status'] = 'SUCCESS',
): MoneyMovement {
  if (player.cash + cents < 0) throw new Refusal(100234, 'INSUFFICIENT_FUNDS');
  const movement = { id: world.nextId(), type, amount: Math.abs(cents), time: Date.now(), status };
  player.cash += cents;
  player.movements.push(movement);
  world.events.emit('balance', player, type);
  return movement;
}

export const deposit = (world: World, player: Player, cents: number) =>
  changeBalance(world, player, cents, DEPOSIT);

/** The money leaves the balance at once; until the operator pays it out the player may take it back. */
export function withdraw(world: World, player: Player, cents: number): MoneyMovement {
  const withdrawal = changeBalance(world, player, -cents, WITHDRAWAL, 'PENDING');
  world.events.emit('notice', player, 'withdrawals');
  return withdrawal;
}

export const pendingWithdrawals = ({ movements }: Player) =>
  movements.filter(({ type, status }) => type === WITHDRAWAL && status === 'PENDING');

export function cancelWithdrawal(world: World, player: Player, id: string): void {
  const withdrawal = pendingWithdrawals(player).find((movement) => movement.id === id);
  if (!withdrawal) throw new Refusal(100164, 'INVALID_REQUEST');
  withdrawal.status = 'FAILURE';
  changeBalance(world, player, withdrawal.amount, CANCELLED_WITHDRAWAL);
  world.events.emit('notice', player, 'withdrawals');
}

/** One round of a game; amounts in cents. */
export function playRound(world: World, player: Player, round: Omit<Bet, 'time'>): void {
  if (round.stake > player.cash) throw new Refusal(100234, 'INSUFFICIENT_FUNDS');
  player.cash += round.win - round.stake;
  player.bets.push({ ...round, time: Date.now() });
  world.events.emit('spin', player);
  world.events.emit('balance', player, round.win ? 'CASINO_WIN' : 'CASINO_BUYIN');
}

const balanceOf = ({ cash, bonus, currency }: Player) => ({
  realCashBalance: cash,
  crpBalance: bonus,
  wrpBalance: 0,
  drpBalance: 0,
  rrpBalance: 0,
  balanceAvailableForGame: cash + bonus,
  ecrCurrency: currency,
});

const LONGEST_BREAK = 30 * 60 * 1000;

const INCOMING = [DEPOSIT, CANCELLED_WITHDRAWAL, 'REAL_CASH_ADDITION_BY_CS'];

/** Bets without a longer break between them, newest first, with the cash that the player had before and after. */
function sessionsOf({ bets, movements, cash }: Player) {
  const changes = [
    ...bets.map(({ time, stake, win }) => ({ time, stake, win, change: win - stake })),
    ...movements.map(({ time, type, amount }) => ({
      time,
      stake: 0,
      win: 0,
      change: INCOMING.includes(type) ? amount : -amount,
    })),
  ].sort((one, other) => other.time - one.time);

  const sessions: Record<'start' | 'end' | 'staked' | 'won' | 'cashBefore' | 'cashAfter', number>[] = [];
  let balance = cash;
  for (const { time, stake, win, change } of changes) {
    const cashAfter = balance;
    balance -= change;
    if (!stake) continue;
    const session = sessions.at(-1);
    if (session && session.start - time <= LONGEST_BREAK) {
      session.start = time;
      session.staked += stake;
      session.won += win;
      session.cashBefore = balance;
    } else {
      sessions.push({ start: time, end: time, staked: stake, won: win, cashBefore: balance, cashAfter });
    }
  }
  return sessions;
}

export const fundsHandlers: Record<string, PlayerHandler> = {
  'fund/getBalance': balanceOf,
  'fund/getTransactionHistory': ({ movements }, body) => {
    const types = body.transactionTypes as string[] | undefined;
    return {
      transactionHistoryData: pageOf(
        movements.filter(({ type }) => types?.includes(type) ?? true),
        body,
      ).map(({ id, type, amount, time, status, fee }) => ({
        transactionID: id,
        transactionType: type,
        transactionAmount: amount,
        transactionTime: seconds(time),
        transactionStatus: status,
        fee,
      })),
    };
  },
  'fund/getBetHistory': ({ bets, currency }, body) => ({
    betHistoryDetails: pageOf(bets, body).map(({ game, vendor, stake, win, time }) => ({
      gameName: game,
      vendorName: vendor,
      betAmount: stake / 100,
      winAmount: win / 100,
      transactionTime: seconds(time),
      txnCurrency: currency,
    })),
  }),
  'ecr/rg/getSessionWiseTransactions': (player, { startTime, endTime }) => ({
    sessionWiseTransactionsData: sessionsOf(player)
      .filter(({ start }) => start >= Number(startTime) * 1000 && start < (Number(endTime) + 1) * 1000)
      .map(({ start, end, staked, won, cashBefore, cashAfter }) => ({
        startTime: new Date(start).toISOString(),
        endTime: end < Date.now() - LONGEST_BREAK ? new Date(end).toISOString() : undefined,
        totalBetAmount: staked / 100,
        netWinAmount: (won - staked) / 100,
        startRealCashBalance: cashBefore / 100,
        endRealCashBalance: cashAfter / 100,
      })),
  }),

  'cashier/getPlayerSummary': ({ movements }) => ({
    successfulDepositAmountEcrCurrency: movements
      .filter(({ type, status }) => type === DEPOSIT && status === 'SUCCESS')
      .reduce((total, { amount }) => total + amount, 0),
  }),
  'cashier/getDepositsForUser': ({ movements }, body) => ({
    depositDetails: pageOf(
      movements.filter(({ type }) => type === DEPOSIT),
      body,
    ).map(({ amount, status }) => ({ initialAmount: amount, txnStatus: DEPOSIT_STATUS[status] })),
  }),
  'cashier/getPendingCashouts': (player) => ({
    cashoutDetails: pendingWithdrawals(player).map(({ amount, time }) => ({
      initialAmount: amount,
      preferredOption: 'BANK_HOSTED',
      createdTime: seconds(time),
    })),
  }),
  'cashier/initiateCashout': (player, { txnAmount }, world) => {
    const cents = Math.round(Number(txnAmount) * 100);
    if (!(cents > 0)) throw new Refusal(50003, 'AMOUNT_IS_OUT_OF_RANGE');
    const movement = Object.assign(withdraw(world, player, cents), { fee: BANK_FEE });
    return { txnId: movement.id, amountInEcrCurrency: cents, ecrCurrency: textOf(player.currency) };
  },
};
