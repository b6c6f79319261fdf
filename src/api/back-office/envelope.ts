import type { InternalAxiosRequestConfig } from 'axios';
import { cancelRequest } from '#/api/pipeline/retry';
import {
  APPLY_USER_ID_HEADER,
  OSTRIX_MIDDLEWARE_FE_AUTHENTICATION_KEY,
  SKIP_AUTHORIZATION_HEADER,
} from '#/constants/app';
import { encryptAES } from '#/core/crypto/aes';
import { uuidV4 } from '#/core/crypto/random';

const ENCRYPTION_HEADER = 'x-encryption';

/** The body as it travels: the cipher text of the endpoint's JSON body. */
export interface PsRequestEnvelope {
  data: string;
}

/** Runs before every attempt: a retried request is sealed already and only gets a new id. */
export function sealRequest(request: InternalAxiosRequestConfig): InternalAxiosRequestConfig {
  const { headers, url = '', data } = request;
  request.params = { ...request.params, reqId: `${uuidV4()}_${Date.now()}` };

  if (!headers.has(OSTRIX_MIDDLEWARE_FE_AUTHENTICATION_KEY)) {
    // The proxy would have no player to name.
    if (headers.has(APPLY_USER_ID_HEADER)) return cancelRequest(request);
    headers.set(SKIP_AUTHORIZATION_HEADER, true);
  }
  if (headers.has(ENCRYPTION_HEADER)) return request;

  const text = typeof data === 'string' ? data : JSON.stringify(data);
  const envelope: PsRequestEnvelope = { data: encryptAES(text, url.slice(1)) };
  request.data = envelope;
  headers.set(ENCRYPTION_HEADER, true);
  return request;
}
