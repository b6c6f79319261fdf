import { limitsApi } from '#/api/back-office/limits';
import { profileApi } from '#/api/back-office/profile';
import { type KycVerificationDetails, verificationApi } from '#/api/back-office/verification';
import { pendingWithdrawal, withdrawalsApi } from '#/api/platform-layer/withdrawals';
import { KYC_STATUS, type KycStatus } from '#/constants/bonuses';
import { OstrixNotificationUpdateEvents as Types } from '#/constants/content';
import type { WebsocketMessage } from '#/core/events/websocket-message';
import { getLogger } from '#/core/logger/logger';
import { selectIsZeroDepositLimitValid, selectUserProfile } from '#/core/player/selectors';
import { readQuietly } from '#/core/served/read-served';
import { flag, list, record, type Shape, tableOf, text, whole, word } from '#/core/served/shapes';
import { getState, getStore } from '#/core/store/store';
import { notificationUpdate } from './events';
import {
  pushedLimits,
  transformEventPayloadToLimitPayload,
  transformEventPayloadToPendingLimitPayload,
  transformEventPayloadToRgLimitPayload,
} from './pushed-limits';

/** Takes what the dashboard's notices tell into the caches, so that no screen has to ask for it. */
export function handleDashboardNotificationsUpdate({ payload }: WebsocketMessage): void {
  const { type = '', props } = readQuietly(notificationUpdate, payload) ?? {};
  const update = Object.hasOwn(UPDATES, type) ? UPDATES[type as keyof typeof UPDATES] : undefined;
  if (update?.apply(props)) return;
  const problem = update
    ? `Invalid ${update.name} update event data scheme`
    : `Unprocessable dashboard notification update event type: ${type}`;
  // Only the names of what came: the values are the player's own affair.
  getLogger().warn(problem, { type, fields: Object.keys(props ?? {}) });
}

/** What was asked for before the push came is older than it. */
const PUSHED = { ignoreEarlierFetches: true, keepRequestState: true };

/** False when the push cannot be read. */
const reading =
  <Props>(shape: Shape<Props>, apply: (props: Props) => void) =>
  (given: unknown): boolean => {
    const props = readQuietly(shape, given);
    if (props !== undefined) apply(props);
    return props !== undefined;
  };

/** For news that has to say something. */
function filled<Value extends object>(shape: Shape<Value>): Shape<Value> {
  return (value, path) => {
    const read = shape(value, path);
    return read && Object.keys(read).length ? read : undefined;
  };
}

// A list in part would hide money that is on its way.
const withdrawals = whole(list(pendingWithdrawal));

const applyWithdrawals = reading(withdrawals, (pending) => {
  const { dispatch } = getStore();
  const { invalidateTags, selectCachedArgsForQuery, upsertQueryEntries } = withdrawalsApi.util;
  const { select } = withdrawalsApi.endpoints.getPendingWithdrawals;
  for (const arg of selectCachedArgsForQuery(getState(), 'getPendingWithdrawals')) {
    if (pending.length) {
      const entry = { endpointName: 'getPendingWithdrawals', arg, value: pending } as const;
      dispatch(upsertQueryEntries([entry], PUSHED));
    } else if (select(arg)(getState()).data?.length) {
      // The layer may have none to tell of, or not know of them.
      dispatch(invalidateTags(['PENDING_WITHDRAWALS']));
    }
  }
});

/** Of a push that cannot be read the player still has to see what it was about. */
function takeWithdrawals(props: unknown): boolean {
  const isRead = applyWithdrawals(props);
  if (!isRead) getStore().dispatch(withdrawalsApi.util.invalidateTags(['PENDING_WITHDRAWALS']));
  return isRead;
}

const limits = record({ limits: list(record({ limitType: text, data: pushedLimits }, ['limitType'])) }, [
  'limits',
]);

const applyLimits = reading(limits, ({ limits: pushed }) => {
  const { ecrExternalID: ecrExternalId } = selectUserProfile(getState()) ?? {};
  if (!ecrExternalId) return;
  const arg = { ecrExternalId };
  const { upsertQueryEntries } = limitsApi.util;
  const dataOf = (type: string) => pushed.find(({ limitType }) => limitType === type)?.data;

  const deposit = dataOf('DEPOSIT');
  if (deposit) {
    const value = transformEventPayloadToRgLimitPayload(deposit, selectIsZeroDepositLimitValid(getState()));
    getStore().dispatch(upsertQueryEntries([{ endpointName: 'getDepositLimits', arg, value }], PUSHED));
  }
  for (const [type, endpointName, pendingEndpointName] of USER_LIMITS) {
    const data = dataOf(type);
    if (!data) continue;
    const value = { limits: transformEventPayloadToLimitPayload(data) };
    const pending = transformEventPayloadToPendingLimitPayload(data);
    getStore().dispatch(
      upsertQueryEntries(
        [
          { endpointName, arg, value },
          { endpointName: pendingEndpointName, arg, value: pending },
        ],
        PUSHED,
      ),
    );
  }
});

const USER_LIMITS = [
  ['LOSSLIMIT', 'getLossLimits', 'getPendingLossLimits'],
  ['WAGERLIMIT', 'getWagerLimits', 'getPendingWagerLimits'],
  ['GAMESESSION_LIMIT', 'getGameplayLimits', 'getPendingGameplayLimits'],
] as const;

const DOCUMENTS = {
  address: 'addressVerificationDetails',
  age: 'ageVerificationDetails',
  contact: 'contactVerificationDetails',
  identity: 'identityVerificationDetails',
  paymentInstrument: 'paymentInstruementVerificationDetails',
  sourceOfIncome: 'sourceOfIncomeVerificationDetails',
} as const satisfies Record<string, keyof KycVerificationDetails>;
const KINDS = Object.keys(DOCUMENTS) as (keyof typeof DOCUMENTS)[];

const documents = record({ documents: filled(tableOf(KINDS, word<KycStatus>())) }, ['documents']);

/** Somebody has looked at the player's documents. */
const applyDocuments = reading(documents, ({ documents: statuses }) => {
  const { dispatch } = getStore();
  let isRefused = false;
  dispatch(
    verificationApi.util.updateQueryData('getUserKYCVerificationDetails', undefined, (details) => {
      for (const kind of KINDS) {
        const verificationStatus = statuses[kind];
        const isNews =
          verificationStatus && details[DOCUMENTS[kind]]?.verificationStatus !== verificationStatus;
        if (!isNews) continue;
        details[DOCUMENTS[kind]] = { verificationStatus };
        isRefused ||= verificationStatus === KYC_STATUS.FAILED;
      }
    }),
  );
  // Why a document was refused is only told to whoever asks.
  if (isRefused) {
    const { initiate } = verificationApi.endpoints.getUserKYCVerificationDetails;
    dispatch(initiate(undefined, { forceRefetch: true, subscribe: false }));
  }
});

const subscriptions = record(
  { channels: filled(list(record({ channel: text, subscribed: flag }, ['channel', 'subscribed']))) },
  ['channels'],
);

const applySubscriptions = reading(subscriptions, ({ channels }) => {
  const { updateQueryData } = profileApi.util;
  getStore().dispatch(
    updateQueryData('getSubscriptionPreferences', undefined, (preferences) => {
      for (const { channel, subscribed } of channels) {
        if (channel === 'email') preferences.emailSubscribed = subscribed;
        if (channel === 'mobile') preferences.mobileSubscribed = subscribed;
      }
    }),
  );
});

const UPDATES = {
  [Types.PendingWithdrawalsUpdateEvent]: { name: 'pending withdrawal', apply: takeWithdrawals },
  [Types.RgLimitsUpdateEvent]: { name: 'active limits', apply: applyLimits },
  [Types.KycVerificationUpdateEvent]: { name: 'KYC verification', apply: applyDocuments },
  [Types.CommsPreferencesUpdateEvent]: { name: 'communication preferences', apply: applySubscriptions },
};
