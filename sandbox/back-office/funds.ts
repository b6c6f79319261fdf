import type { Player } from '../world/players';
import type { World } from '../world/world';
import type { Bet, MoneyMovement } from './account';
import { type PlayerHandler, pageOf, Refusal, seconds, textOf } from './answers';

const DEPOSIT = 'REAL_CASH_DEPOSIT';
const WITHDRAWAL = 'REAL_CASH_WITHDRAW';
const CANCELLED_WITHDRAWAL = 'REAL_CASH_CASHOUT_REVERSAL';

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
export const withdraw = (world: World, player: Player, cents: number) =>
  changeBalance(world, player, -cents, WITHDRAWAL, 'PENDING');

export const pendingWithdrawals = ({ movements }: Player) =>
  movements.filter(({ type, status }) => type === WITHDRAWAL && status === 'PENDING');

export function cancelWithdrawal(world: World, player: Player, id: string): void {
  const withdrawal = pendingWithdrawals(player).find((movement) => movement.id === id);
  if (!withdrawal) throw new Refusal(100164, 'INVALID_REQUEST');
  withdrawal.status = 'FAILURE';
  changeBalance(world, player, withdrawal.amount, CANCELLED_WITHDRAWAL);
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

export const fundsHandlers: Record<string, PlayerHandler> = {
  'fund/getBalance': balanceOf,
  'fund/getTransactionHistory': ({ movements }, body) => {
    const types = body.transactionTypes as string[] | undefined;
    return {
      transactionHistoryData: pageOf(
        movements.filter(({ type }) => types?.includes(type) ?? true),
        body,
      ).map(({ id, type, amount, time, status }) => ({
        transactionID: id,
        transactionType: type,
        transactionAmount: amount,
        transactionTime: seconds(time),
        transactionStatus: status,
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
  'ecr/rg/getSessionWiseTransactions': ({ bets, cash }, { startTime, endTime }) => {
    const played = pageOf(bets, { startDate: startTime, endDate: endTime, size: Number.POSITIVE_INFINITY });
    const first = played.at(-1);
    if (!first) return { sessionWiseTransactionsData: [] };
    const staked = played.reduce((total, { stake }) => total + stake, 0);
    const won = played.reduce((total, { win }) => total + win, 0);
    return {
      sessionWiseTransactionsData: [
        {
          startTime: new Date(first.time).toISOString(),
          totalBetAmount: staked / 100,
          netWinAmount: (won - staked) / 100,
          startRealCashBalance: (cash + staked - won) / 100,
          endRealCashBalance: cash / 100,
        },
      ],
    };
  },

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
    const { id } = withdraw(world, player, cents);
    return { txnId: id, amountInEcrCurrency: cents, ecrCurrency: textOf(player.currency) };
  },
};
