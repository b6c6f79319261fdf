import { deposit } from '../back-office/funds';
import { amountLeft } from '../back-office/limit-keeping';
import { addDepositBonus } from '../platform-layer/rewards';
import type { Player } from '../world/players';
import type { World } from '../world/world';

type Status = 'WAITING_INPUT' | 'PROCESSING' | 'SUCCESSFUL' | 'FAILED' | 'CANCELLED';

export interface Payment {
  txId: string;
  player: Player;
  /** In currency units. */
  amount: number;
  provider: string;
  status: Status;
  isFtd: boolean;
  bonusCode?: string;
}

/** What the player answers on the provider's page. */
export const ANSWERS = {
  pay: { label: 'Pay', status: 'SUCCESSFUL' },
  slow: { label: 'Pay, but take your time', status: 'PROCESSING' },
  decline: { label: 'Decline', status: 'FAILED' },
} as const satisfies Record<string, { label: string; status: Status }>;
export type Answer = keyof typeof ANSWERS;

const SLOW_PAYMENT = 5000;

export const hasDeposited = ({ movements }: Player) =>
  movements.some(({ type, status }) => type === 'REAL_CASH_DEPOSIT' && status === 'SUCCESS');

/** Deposits on their way through a payment provider; the money comes once, with the first good answer. */
export class Payments {
  private readonly payments = new Map<string, Payment>();

  constructor(private readonly world: World) {}

  open(player: Player, amount: number, provider: string, bonusCode?: string): Payment {
    const txId = this.world.nextId();
    const payment: Payment = {
      txId,
      player,
      amount,
      provider,
      status: 'WAITING_INPUT',
      isFtd: !hasDeposited(player),
      bonusCode,
    };
    this.payments.set(txId, payment);
    return payment;
  }

  find = (txId: string) => this.payments.get(txId);

  answer(payment: Payment, answer: Answer): void {
    if (payment.status !== 'WAITING_INPUT') return;
    payment.status = ANSWERS[answer].status;
    if (answer === 'pay') this.pay(payment);
    if (answer === 'slow') this.world.later(SLOW_PAYMENT, () => this.pay(payment));
  }

  cancel(payment: Payment): void {
    if (payment.status === 'WAITING_INPUT') payment.status = 'CANCELLED';
  }

  private pay(payment: Payment): void {
    // Another payment, or a lower limit, may have come first.
    const isAllowed = payment.amount <= amountLeft(payment.player, 'DEPOSIT');
    payment.status = isAllowed ? 'SUCCESSFUL' : 'FAILED';
    if (!isAllowed) return;
    deposit(this.world, payment.player, Math.round(payment.amount * 100));
    addDepositBonus(this.world, payment.player, payment.amount, payment.bonusCode);
  }
}
