import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import {
  isReplyKey,
  REGILY_DONE_CALLBACK,
  REGILY_EVENT_CALLBACK,
  REGILY_UPDATE_CALLBACK,
  type ReplyKey,
} from '#/ui/outside-pages/regily-bridge';
import type { IdentityPageData, PepConsent } from '../payload/identity-page-data';

/** What the page tells. Each of its questions brings a key, under which it waits for the answer. */
export type RegilyMessage =
  | {
      eventType: typeof REGILY_UPDATE_CALLBACK;
      key: ReplyKey;
      dataDiff?: { credentials?: { email?: string } };
    }
  | { eventType: typeof REGILY_DONE_CALLBACK; key: ReplyKey; data: RegistrationAnswers }
  | { eventType: typeof REGILY_EVENT_CALLBACK; event?: PageEvent };

export interface RegistrationAnswers {
  mapped: IdentityPageData;
  consent?: PepConsent;
}

interface PageEvent {
  action?: string;
  flowStatus?: { complete?: boolean };
}

interface Listener {
  onUpdate(email: string | undefined, key: ReplyKey): void;
  onDone(answers: RegistrationAnswers, key: ReplyKey): void;
  onEvent(event: PageEvent): void;
}

export function hearPage(message: RegilyMessage, { onUpdate, onDone, onEvent }: Listener): void {
  const { eventType } = message;
  if (eventType === REGILY_EVENT_CALLBACK) onEvent(message.event ?? {});
  if (eventType !== REGILY_UPDATE_CALLBACK && eventType !== REGILY_DONE_CALLBACK) return;

  if (!isReplyKey(message.key)) {
    getLogger().error(new AppError('A message without a usable key was dropped', 'RegilyRegistrationError'));
  } else if (eventType === REGILY_DONE_CALLBACK) {
    onDone(message.data, message.key);
  } else {
    onUpdate(message.dataDiff?.credentials?.email, message.key);
  }
}

export const describeParseError = (cause: unknown) =>
  new AppError('Error parsing JSON in onPostMessageReceived', 'RegilyRegistrationError', cause);
