import { createContext } from 'react';
import type { VerificationChannel } from '#/api/back-office/verification';
import { voidFn } from '#/core/utils/timing';

/** When the newest code went out on each channel; 0 when the last one has lost its use. */
export type SentCodes = Readonly<Partial<Record<VerificationChannel, number>>>;

/** What the screens of one verification share. It ends with them, so that nothing of it meets the next player. */
export const VerificationContext = createContext({
  sentCodes: {} as SentCodes,
  noteCode: voidFn as (channel: VerificationChannel, sentAt: number) => void,
  isVerified: false,
  finish: voidFn,
});
