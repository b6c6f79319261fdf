import { translate } from '#/core/translation/i18n';

/** The error code of a bank login for which there is no player account. */
export const PNP_PLAYER_NOT_REGISTERED = 40002;

/** What the screen before the bank is opened for. */
export const BriteAuthVariants = { Login: 'login', Register: 'register' } as const;
export type BriteAuthVariant = (typeof BriteAuthVariants)[keyof typeof BriteAuthVariants];

/** Where the notice of maintenance stands. */
export const BriteMaintenanceMessageVariants = {
  Login: 'login',
  Registration: 'registration',
  Cashier: 'cashier',
} as const;
export type BriteMaintenanceMessageVariant =
  (typeof BriteMaintenanceMessageVariants)[keyof typeof BriteMaintenanceMessageVariants];

const DEFAULT_REDIRECTION_DELAY = 10;

/** How long a player without an account reads why before sign-up opens by itself. */
export const getRegistrationRedirectionDelay = () => ({
  seconds: Number(translate('brite.registrationSecondsCount', '')) || DEFAULT_REDIRECTION_DELAY,
});
