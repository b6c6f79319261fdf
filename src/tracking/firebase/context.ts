import { signal } from '@preact/signals-core';

/** The state of Firebase: watched by the hooks here, and copied into every log record. */
export const firebaseContext = {
  /** Of Analytics. */
  sessionId: '',
  isMessagingPermissionGranted: undefined as boolean | undefined,
  initialized: signal(false),
  /** Of the anonymous sign-in. */
  firebaseUserId: signal<string | undefined>(undefined),
  fcmToken: signal<string | null>(null),

  get() {
    const { sessionId, isMessagingPermissionGranted, initialized, firebaseUserId } = firebaseContext;
    return {
      sessionId,
      isMessagingPermissionGranted,
      initialized: initialized.peek(),
      firebaseUserId: firebaseUserId.peek(),
    };
  },
};
