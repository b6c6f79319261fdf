import type { ActiveBonus, BonusHistoryEntry } from '../../src/api/back-office/bonuses';
import type { KycStatus } from '../../src/constants/bonuses';
import type { LimitPeriodDurations, LimitTypePs } from '../../src/constants/limits';
import type { WithdrawalFee } from '../../src/constants/payments';
import type { AsWritten } from '../content/as-written';

/** Amounts in cents, times in milliseconds. */
export interface MoneyMovement {
  id: string;
  type: string;
  amount: number;
  time: number;
  status: 'SUCCESS' | 'PENDING' | 'FAILURE';
  fee?: WithdrawalFee;
}

export interface Bet {
  game: string;
  vendor: string;
  stake: number;
  win: number;
  time: number;
}

/** Money limits in currency units, gameplay time in minutes. */
export interface Limit {
  type: LimitTypePs | 'DEPOSIT';
  days: LimitPeriodDurations;
  /** Nothing while a first limit has yet to start. */
  value?: number;
  /** A value of 0 removes the limit. */
  pending?: { value: number; startsAt: number };
}

export const DOCUMENT_KINDS = ['identity', 'address', 'paymentInstrument', 'sourceOfIncome'] as const;
export type DocumentKind = (typeof DOCUMENT_KINDS)[number];

/** What the account platform keeps of a player beside who they are. */
export interface Account {
  tags: string[];
  subscriptions: { emailSubscribed: boolean; mobileSubscribed: boolean };
  employer: Record<string, unknown>;
  /** The last code sent to each channel. */
  channels: Partial<Record<string, { status: 'INITIATED' | 'SUCCESS'; sentAt: number; tries: number }>>;
  /** Where codes went, in their order. */
  codesSentTo: string[];
  documents: Record<DocumentKind, { verificationStatus: KycStatus; comment?: string }>;
  /** The files that were sent, as they arrived. */
  papers: { kind: DocumentKind; type: string; content: Buffer }[];
  movements: MoneyMovement[];
  bets: Bet[];
  limits: Limit[];
  /** Times spent in games, as the app reports them. */
  play: { from: number; until: number }[];
  bonuses: AsWritten<ActiveBonus>[];
  pastBonuses: BonusHistoryEntry[];
  /** No login before this time; never again when it is infinite. */
  pausedUntil: number;
}

export const openAccount = (): Account => ({
  tags: [],
  subscriptions: { emailSubscribed: true, mobileSubscribed: false },
  employer: {},
  channels: {},
  codesSentTo: [],
  documents: {
    identity: { verificationStatus: 'vrfn_new' },
    address: { verificationStatus: 'vrfn_new' },
    paymentInstrument: { verificationStatus: 'vrfn_new' },
    sourceOfIncome: { verificationStatus: 'vrfn_new' },
  },
  papers: [],
  movements: [],
  bets: [],
  limits: [],
  play: [],
  bonuses: [],
  pastBonuses: [],
  pausedUntil: 0,
});
