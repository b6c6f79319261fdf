import type { ChannelVerification } from '#/api/back-office/verification';
import { ACCOUNT_VERIFICATION_STATUS } from '#/constants/auth';
import { getErrorTranslationKey } from '#/constants/error-translations';
import { ERROR_UNEXPECTED_KEY } from '#/constants/errors';
import type { TranslationKey } from '#/constants/translation-keys';

/** Why a code was refused: null for one that was accepted, nothing when the answer does not tell. */
export function refusalOf(answer: ChannelVerification | null | undefined): TranslationKey | null | undefined {
  const { channelVerificationStatus: status, errorId } = answer ?? {};
  if (status === ACCOUNT_VERIFICATION_STATUS.SUCCESS) return null;
  if (errorId) return getErrorTranslationKey(errorId, 'profileVerification') ?? ERROR_UNEXPECTED_KEY;
  return status ? 'errors.profileVerificationFailed' : undefined;
}
