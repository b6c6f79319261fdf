import type { PnpTransaction } from '../../src/api/back-office/cashier';
import type { Player } from '../world/players';
import type { World } from '../world/world';
import { type OpenHandler, Refusal, textOf } from './answers';
import { deposit } from './funds';
import { amountLeft } from './limit-keeping';

/** A payment or a login through the player's bank, from its start in the app to its end on the bank's page. */
export interface BankTransaction extends PnpTransaction {
  txnId: string;
  signature: string;
  amount: number;
}

/** The bank's page has found out who pays. */
export function settleBankTransaction(world: World, txnId: string, player: Player): BankTransaction {
  const transaction = findBankTransaction(world, txnId);
  const { amount } = transaction;
  const isAllowed = amount <= amountLeft(player, 'DEPOSIT');
  if (amount && isAllowed) deposit(world, player, Math.round(amount * 100));
  const paid = isAllowed ? 'CASHIER_TRANSFER_SUCCESS' : 'RG_LIMITS_EXCEEDED';
  return Object.assign(transaction, {
    txnStatus: amount ? paid : 'LOGIN',
    emailId: player.email,
    externalEcrId: player.id,
  });
}

export function findBankTransaction(world: World, txnId: unknown): BankTransaction {
  const transaction = world.bankTransactions.get(textOf(txnId));
  if (!transaction) throw new Refusal(100164, 'INVALID_REQUEST');
  return transaction;
}

export const bankHandlers: Record<string, OpenHandler> = {
  'cashier/britePayAndPlayInit': ({ amount, currency, bonusCode }, world) => {
    const txnId = world.nextId();
    const signature = `signature-${txnId}`;
    world.bankTransactions.set(txnId, {
      txnId,
      signature,
      txnStatus: 'INIT',
      amount: Number(amount),
      currency: textOf(currency),
      bonusCode: textOf(bonusCode) || undefined,
      attributes: '{}',
    });
    return { txnId, signature };
  },
  'ecr/ups/getPayNPlayUserFromTransaction': ({ txnId }, world) => {
    const { signature, ...transaction } = findBankTransaction(world, txnId);
    return transaction;
  },
  'cashier/getMinMaxTxnLimit': ({ currency }) => ({
    minMaxTxnLimitsData: [{ currency, minTxnLimit: 10, maxTxnLimit: 5000 }],
  }),
};
