import { EventEmitter } from 'node:events';
import type { JackpotMessage, OptInMessage, WinMessage } from 'connect-fe-thrilltech/src/protocol';

export const JACKPOT_SOURCE = 'any-spin';
export const JACKPOT_ID = 'four-pots';
export const JACKPOT_BRAND = 'zevlora';
export const JACKPOT_OPERATOR = 'sandbox';

/** In euros; each pot takes its share of every contribution and begins anew at its seed when it is won. */
const POTS = {
  mini: { seed: 25, share: 0.4 },
  minor: { seed: 250, share: 0.3 },
  major: { seed: 5_000, share: 0.2 },
  mega: { seed: 250_000, share: 0.1 },
};
export type Pot = keyof typeof POTS;
const POT_NAMES = Object.keys(POTS) as Pot[];
const isPot = (name: string): name is Pot => Object.hasOwn(POTS, name);

/** Every so many contributions of one player win the smallest pot. */
const SPINS_TO_A_WIN = 25;

interface Participant {
  contribution: number;
  currency: string;
  count: number;
  since: number;
}

type Message =
  | { name: 'JackpotUpdate'; data: JackpotMessage }
  | { name: 'WinEvent'; data: WinMessage }
  | { name: 'OptInEvent'; data: OptInMessage };

const hoursAgo = (hours: number) => Date.now() - hours * 3_600_000;

/** The jackpot and who takes part in it, as the jackpot company keeps them. */
export class JackpotHouse {
  /** Neither answers nor lets anybody connect. */
  isDown = false;
  /** Milliseconds after which the app asks again; by default it decides itself. */
  pollingTime?: number;
  /** Players who may not take part. */
  readonly excluded = new Set<string>();
  /** Every request and every message of the app, in order. */
  readonly received: string[] = [];
  /** What goes out to the connected players; an opt-in to its own player only. */
  readonly feed = new EventEmitter<{ message: [message: Message, playerId?: string] }>();
  readonly winners = [
    { pot: 'mini', amount: 31.4, playerId: '100731', at: hoursAgo(2) },
    { pot: 'minor', amount: 412.75, playerId: '100088', at: hoursAgo(20) },
    { pot: 'mini', amount: 58.1, playerId: '100412', at: hoursAgo(45) },
  ];
  private readonly pots = new Map<Pot, number>([
    ['mini', 42.18],
    ['minor', 618.4],
    ['major', 9_204.55],
    ['mega', 412_806.12],
  ]);
  private readonly participants = new Map<string, Participant>();

  describe(): JackpotMessage {
    return {
      id: JACKPOT_ID,
      status: 'Running',
      currency: 'EUR',
      jackpot_type: 'Jackpot',
      pots: POT_NAMES.map((id) => ({ id, current_value: this.valueOf(id), is_progressive: true })),
    };
  }

  optInOf(playerId: string) {
    const participant = this.participants.get(playerId);
    const { contribution = 0, currency = '', count = 0, since = 0 } = participant ?? {};
    return {
      opted_in: Boolean(participant),
      last_updated: since,
      contribution_count: count,
      contribution_value: count * contribution,
      contribution_preferences: participant ? { [currency]: contribution } : {},
    };
  }

  optIn(playerId: string, isIn: boolean, contribution = 0, currency = 'EUR'): void {
    const since = Date.now();
    if (isIn) this.participants.set(playerId, { contribution, currency, count: 0, since });
    else this.participants.delete(playerId);
    const data = {
      instance_id: JACKPOT_ID,
      opted_in: isIn,
      last_updated: since,
      ...(isIn && { preferred_contribution_currency: currency, preferred_contribution_value: contribution }),
    };
    this.feed.emit('message', { name: 'OptInEvent', data }, playerId);
  }

  /** What a spin of the player adds; nothing when they do not take part. */
  contributionOf(playerId: string): number {
    return this.participants.get(playerId)?.contribution ?? 0;
  }

  /** Returns the amount when the spin has won a pot. */
  takeSpin(playerId: string): number | undefined {
    const participant = this.participants.get(playerId);
    if (!participant) return undefined;
    participant.count += 1;
    this.grow(participant.contribution);
    return participant.count % SPINS_TO_A_WIN === 0 ? this.win('mini', playerId) : undefined;
  }

  grow(amount: number): void {
    for (const pot of POT_NAMES) this.pots.set(pot, this.valueOf(pot) + amount * POTS[pot].share);
    this.feed.emit('message', { name: 'JackpotUpdate', data: this.describe() });
  }

  win(pot: string, playerId: string): number | undefined {
    if (!isPot(pot)) return undefined;
    const amount = Math.round(this.valueOf(pot) * 100) / 100;
    const timestamp = Date.now();
    this.winners.unshift({ pot, amount, playerId, at: timestamp });
    this.pots.set(pot, POTS[pot].seed);
    const data = {
      instance_id: JACKPOT_ID,
      timestamp,
      player_id: playerId,
      brand_id: JACKPOT_BRAND,
      win_amount: amount,
      jackpot_currency: 'EUR',
      win_pot_id: pot,
      jackpot_name: 'Any spin',
    };
    this.feed.emit('message', { name: 'WinEvent', data });
    this.feed.emit('message', { name: 'JackpotUpdate', data: this.describe() });
    return amount;
  }

  private valueOf = (pot: Pot) => this.pots.get(pot) ?? POTS[pot].seed;
}
