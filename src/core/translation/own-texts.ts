import type { TranslationKey } from '#/constants/translation-keys';

/**
 * Texts that this app brought, which an operator's files may not hold yet. Until they do, the player reads a text that
 * every operator serves. `docs/release.md` names them to whoever publishes the files.
 */
export const OWN_TEXTS: Partial<Record<TranslationKey, TranslationKey>> = {
  'registration.outcomeUnknown': 'errors.somethingWentWrong',
  'errors.optInOutcomeUnknown': 'errors.somethingWentWrong',
  'errors.claimOutcomeUnknown': 'errors.somethingWentWrong',
  'errors.cancelOutcomeUnknown': 'errors.somethingWentWrong',
};
