import { signal } from '@preact/signals-core';

/** What one screen leaves for another that may not be there yet. */

/** The dashboard opens its notification area while this is true. */
export const expandNotificationsOnInitSignal = signal(false);

/** The first jackpot widget that the player sees after a login shows its notice and clears this. */
export const showJackpotNotificationOnInitSignal = signal(false);

/** What was typed into a registration that was closed before its end; never holds the password. */
export const registrationDataSignal = signal<Record<string, unknown>>({});

/** The open game tells the player that bonus money does not count for the jackpots; it clears this when it closes. */
export const showBonusMoneyUsedNotificationSignal = signal(false);

/** Somebody has won a jackpot; whoever tells the player of it clears this. */
export const showJackpotWinNotificationSignal = signal(false);
