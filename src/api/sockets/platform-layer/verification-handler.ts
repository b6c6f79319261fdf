import { type KycVerificationDetails, verificationApi } from '#/api/back-office/verification';
import { KYC_STATUS, type KycStatus } from '#/constants/bonuses';
import { OstrixNotificationUpdateEvents } from '#/constants/content';
import type { WebsocketMessage } from '#/core/events/websocket-message';
import { getLogger } from '#/core/logger/logger';
import { getStore } from '#/core/store/store';
import type { NotificationUpdate } from './events';

const FIELDS = {
  address: 'addressVerificationDetails',
  age: 'ageVerificationDetails',
  contact: 'contactVerificationDetails',
  identity: 'identityVerificationDetails',
  paymentInstrument: 'paymentInstruementVerificationDetails',
  sourceOfIncome: 'sourceOfIncomeVerificationDetails',
} as const satisfies Record<string, keyof KycVerificationDetails>;

type Documents = Partial<Record<keyof typeof FIELDS, KycStatus>>;

/** Somebody has looked at the player's documents. */
export function handleVerificationUpdate(message: WebsocketMessage<NotificationUpdate>): void {
  const { type, props } = message.payload ?? {};
  if (type !== OstrixNotificationUpdateEvents.KycVerificationUpdateEvent) return;
  const documents = (props as { documents?: Documents } | undefined)?.documents ?? {};
  const kinds = (Object.keys(FIELDS) as (keyof typeof FIELDS)[]).filter((kind) => documents[kind]);
  if (!kinds.length) {
    getLogger().warn('Invalid KYC verification update event data scheme', { evt: message });
    return;
  }

  const { dispatch } = getStore();
  dispatch(
    verificationApi.util.updateQueryData('getUserKYCVerificationDetails', undefined, (details) => {
      for (const kind of kinds) details[FIELDS[kind]] = { verificationStatus: documents[kind] };
    }),
  );
  // Why a document was refused is only told to whoever asks.
  if (kinds.some((kind) => documents[kind] === KYC_STATUS.FAILED)) {
    const { initiate } = verificationApi.endpoints.getUserKYCVerificationDetails;
    dispatch(initiate(undefined, { forceRefetch: true, subscribe: false }));
  }
}
