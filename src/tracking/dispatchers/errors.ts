import { trackingEventsManager } from '../events-manager';
import { normalizeAndHashEmail } from '../player-digests';
import type { ErrorEventParams, Meta } from '../records';

type ErrorData = ErrorEventParams['errorData'];

export const dispatchTrackingBriteTransactionError = (
  { errorCode = '', errorMessage = '' }: ErrorData,
  meta?: Meta,
) => trackingEventsManager.dispatchError('BriteTxFailed', { errorData: { errorCode, errorMessage }, meta });

export const dispatchTrackingLoginError = (error: ErrorData, meta?: Meta & { email?: string }) =>
  trackingEventsManager.dispatchError('LoginFailed', {
    errorData: { ...error },
    meta: meta?.email === undefined ? meta : { ...meta, email: normalizeAndHashEmail(meta.email) },
  });

export const dispatchTrackingRegistrationError = (error: ErrorData, meta?: Meta) =>
  trackingEventsManager.dispatchError('RegistrationFailed', { errorData: { ...error }, meta });
