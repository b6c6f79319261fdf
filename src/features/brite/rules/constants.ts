import { translate } from '#/core/translation/i18n';

/** The error code of a bank login for which there is no player account. */
export const PNP_PLAYER_NOT_REGISTERED = 40002;

/** What the screen before the bank is opened for. */
export type BriteAuthVariant = 'login' | 'register';

/** Where the notice of maintenance stands. */
export type BriteMaintenanceMessageVariant = 'login' | 'registration' | 'cashier';

const DEFAULT_REDIRECTION_DELAY = 10;

/** How long a player without an account reads why before sign-up opens by itself. */
export const getRegistrationRedirectionDelay = () => ({
  seconds: Number(translate('brite.registrationSecondsCount', '')) || DEFAULT_REDIRECTION_DELAY,
});
