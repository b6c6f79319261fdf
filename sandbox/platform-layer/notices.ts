import { LimitPeriodDurations } from '../../src/constants/limits';
import { DOCUMENT_KINDS } from '../back-office/account';
import { pendingWithdrawals } from '../back-office/funds';
import { limitsOf, spent } from '../back-office/limit-keeping';
import type { Player } from '../world/players';

export type NoticeKind = 'withdrawals' | 'limits' | 'documents' | 'subscriptions';

/** What the player's phones are told of each, as it stands now. */
export const NOTICES: Record<NoticeKind, (player: Player) => { type: string; props: object }> = {
  withdrawals: (player) => ({ type: 'PendingWithdrawalsUpdateEvent', props: listWithdrawals(player) }),
  limits: (player) => ({ type: 'RgLimitsUpdateEvent', props: { limits: listLimits(player) } }),
  documents: ({ documents }) => ({
    type: 'KycVerificationUpdateEvent',
    props: {
      documents: Object.fromEntries(DOCUMENT_KINDS.map((kind) => [kind, documents[kind].verificationStatus])),
    },
  }),
  subscriptions: ({ subscriptions }) => ({
    type: 'CommsPreferencesUpdateEvent',
    props: {
      channels: [
        { channel: 'email', subscribed: subscriptions.emailSubscribed },
        { channel: 'mobile', subscribed: subscriptions.mobileSubscribed },
      ],
    },
  }),
};

export const listWithdrawals = (player: Player) =>
  pendingWithdrawals(player).map(({ id, amount, time }) => ({
    transactionId: id,
    amount: amount / 100,
    timestamp: new Date(time).toISOString(),
    userCurrency: player.currency,
  }));

/** The layer's name of each family of limits. */
const FAMILIES = {
  DEPOSIT: 'DEPOSIT',
  LOSSLIMIT: 'LOSSLIMIT',
  WAGERLIMIT: 'WAGERLIMIT',
  GAMEPLAY_TIME_LIMIT: 'GAMESESSION_LIMIT',
} as const;

const listLimits = (player: Player) =>
  (Object.keys(FAMILIES) as (keyof typeof FAMILIES)[]).map((type) => ({
    limitType: FAMILIES[type],
    data: Object.fromEntries(
      limitsOf(player, type).map(({ days, value, pending }) => [
        LimitPeriodDurations[days].toLowerCase(),
        {
          amount: value,
          remaining: value && Math.max(0, value - spent(player, type, days)),
          pending: pending?.value,
          pendingStartsAt: pending && new Date(pending.startsAt),
        },
      ]),
    ),
  }));
