import type { TranslationKey } from '#/constants/translation-keys';

/**
 * Texts that this app brought, which an operator's files may not hold yet: whoever releases a version has them published
 * first. Until they are, the player reads the nearest text that every operator serves.
 */
export const OWN_TEXTS: Partial<Record<TranslationKey, TranslationKey>> = {
  /** Nobody knows yet whether the account was opened. */
  'registration.outcomeUnknown': 'errors.somethingWentWrong',
  /** … whether the player is in; `{name}` is what they joined. */
  'errors.optInOutcomeUnknown': 'errors.somethingWentWrong',
  /** … whether a reward or cashback was given. */
  'errors.claimOutcomeUnknown': 'errors.somethingWentWrong',
  /** … whether a withdrawal was taken back. */
  'errors.cancelOutcomeUnknown': 'errors.somethingWentWrong',
};
