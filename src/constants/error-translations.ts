import * as code from './errors';
import { lookup } from './table';
import type { TranslationKey } from './translation-keys';

/** What the player reads for an error code, by the area in which the code arrived. */
const ERROR_GROUPS = {
  auth: {
    [code.ACCOUNT_LOCKED_DUE_TO_RG]: 'errors.accountLockedDueToRG',
    [code.PS_BO_SOMETHING_WENT_WRONG]: 'errors.somethingWentWrong',
    [code.ACCOUNT_NOT_FOUND_DUE_TO_CLOSURE]: 'errors.accountNotFoundDueToClosure',
    [code.PLATFORM_TECHNICAL_ERROR]: 'errors.errorOccurredTryAgain',
    [code.WRONG_PASSWORD]: 'errors.credentialsMismatch',
    [code.INVALID_LOGIN_REQUEST]: 'errors.credentialsMismatch',
    [code.WRONG_EMAIL_ID]: 'errors.credentialsMismatch',
    [code.RG_COOL_OFF]: 'errors.accountLockedDueToRG',
    [code.KYC_VERIFICATION_FAILED]: 'errors.kycFailed',
    [code.LINKED_USER_IN_SAME_PARTNER]: 'errors.linkedUserInTheSamePartner',
    [code.CLOSED_FOR_NO_REASON_CUSTOMER_REQ]: 'errors.somethingWentWrong',
    [code.CLOSED_FOR_AML]: 'errors.closedForAml',
    [code.CLOSED_FOR_KYC_FAIL]: 'errors.kycFailed',
    unexpectedError: 'errors.unexpected',
    [code.OSTRIX_UNAUTHORIZED_ERROR]: 'errors.unauthorized',
    [code.OSTRIX_SOMETHING_WENT_WRONG]: 'errors.unexpected',
    [code.PS_BO_TECHNICAL_ERROR]: 'errors.unexpected',
    [code.OSTRIX_PLAYER_NOT_FOUND]: 'errors.authenticationError',
    [code.ERROR_AUTHENTICATION_OUTSIDE_LEGISLATION]: 'errors.authFailedOutsideLegislation',
    [code.OCSE_LOGIN_ERROR]: 'errors.accountLockedDueToCSE',
  },
  registration: {
    [code.TECHNICAL_ERROR]: 'errors.unexpected',
    [code.PS_BO_INVALID_REQUEST]: 'errors.unexpected',
    [code.PS_BO_DUPLICATE_EMAIL_ID]: 'errors.duplicateEmail',
    [code.DUPLICATE_SCREEN_NAME]: 'errors.duplicateScreenName',
    [code.INVALID_NATIONAL_ID]: 'errors.invalidNationalId',
    [code.PLATFORM_TECHNICAL_ERROR]: 'regLoginErrors.errorOccurredTryAgain',
    [code.DUPLICATED_EMAIL]: 'errors.duplicateEmail',
    [code.DUPLICATED_USERNAME]: 'errors.duplicateUsername',
    [code.KYC_VERIFICATION_FAILED]: 'errors.kycFailed',
    [code.LINKED_USER_IN_SAME_PARTNER]: 'errors.linkedUserInTheSamePartner',
    email: 'errors.emailRequired',
    password: 'errors.passwordRequired',
    currency: 'errors.currencyRequired',
    INVALID_REQUEST: 'errors.unexpected',
    [code.PS_BO_INVALID_NATIONAL_ID]: 'errors.invalidNationalId',
    [code.PS_BO_TECHNICAL_ERROR]: 'errors.unexpected',
    [code.PS_BO_INVALID_STATE_NAME]: 'errors.invalidStateName',
    [code.REGISTRATION_INVALID_PAYLOAD]: 'errors.invalidPayload',
    [code.OCSE_REGISTRATION_ERROR]: 'errors.accountLockedDueToCSE',
  },
  regLoginErrors: {
    [code.TECHNICAL_ERROR]: 'regLoginErrors.unexpected',
    [code.ACCOUNT_LOCKED_DUE_TO_RG]: 'regLoginErrors.lockedAccount',
    [code.PS_BO_SOMETHING_WENT_WRONG]: 'regLoginErrors.somethingWentWrong',
    [code.ACCOUNT_NOT_FOUND_DUE_TO_CLOSURE]: 'regLoginErrors.lockedAccount',
    [code.PLATFORM_TECHNICAL_ERROR]: 'regLoginErrors.errorOccurredTryAgain',
    [code.WRONG_PASSWORD]: 'regLoginErrors.forgotPassword',
    [code.INVALID_LOGIN_REQUEST]: 'regLoginErrors.forgotPassword',
    [code.WRONG_EMAIL_ID]: 'regLoginErrors.forgotPassword',
    [code.RG_COOL_OFF]: 'regLoginErrors.lockedAccount',
    [code.KYC_VERIFICATION_FAILED]: 'regLoginErrors.kycFailed',
    [code.LINKED_USER_IN_SAME_PARTNER]: 'regLoginErrors.linkedUserInTheSamePartner',
    [code.CLOSED_FOR_NO_REASON_CUSTOMER_REQ]: 'regLoginErrors.somethingWentWrong',
    [code.CLOSED_FOR_AML]: 'regLoginErrors.lockedAccount',
    [code.CLOSED_FOR_KYC_FAIL]: 'regLoginErrors.kycFailed',
    [code.PS_BO_USER_LINKED_IN_SAME_PARTNER]: 'regLoginErrors.linkedUserInTheSamePartner',
    [code.OSTRIX_SOMETHING_WENT_WRONG]: 'regLoginErrors.unexpected',
    unexpectedError: 'regLoginErrors.unexpected',
    [code.OSTRIX_PLAYER_NOT_FOUND]: 'errors.authenticationError',
    'email must be an email': 'errors.emailInvalid',
    'password must be longer than or equal to 6 characters': 'errors.passwordInvalid',
  },
  games: {
    missingUrl: 'errors.missingGameUrl',
    problem_loading: 'errors.problemLoadingGame',
    unable_to_find_game: 'errors.unableToFindGame',
    errors_url_empty_response: 'errors.missingGameUrl',
    [code.GAMEPLAY_BLOCKED]: 'errors.gameplayBlocked',
    [code.PS_BO_TECHNICAL_ERROR]: 'errors.problemLoadingGame',
    [code.INACTIVE_GAME]: 'errors.problemLoadingGame',
  },
  limits: {
    [code.PS_BO_INVALID_REQUEST]: 'errors.unableToComplete',
    [code.LIMITS_PENDING_REQUEST]: 'errors.unableToCompletePending',
    [code.SOMETHING_WENT_WRONG]: 'errors.unableToComplete',
    [code.LIMITS_NOT_IN_RANGE]: 'errors.limitsRangeErrorGeneric',
    [code.PENDING_LIMITS]: 'errors.pendingLimits',
    [code.LIMITS_ZERO_BLOCK]: 'errors.unableToCompleteZero',
    monthly_limit_must_be_greater_than_or_equal_to_weekly_limit: 'errors.monthlyGreaterThanWeekly',
    weekly_limit_must_be_greater_than_or_equal_to_daily_limit: 'errors.weeklyGreaterThanDaily',
    could_not_process_the_request_as_there_is_a_pending_weekly_limit_request: 'errors.pendingWeeklyLimit',
    could_not_process_the_request_as_there_is_a_pending_daily_limit_request: 'errors.pendingDailyLimit',
    could_not_process_the_request_as_there_is_a_pending_monthly_limit_request: 'errors.pendingMonthlyLimit',
    [code.PS_BO_ZERO_LIMIT_COOL_OFF_ACTIVE]: 'errors.unableToCompleteZero',
    [code.PS_BO_ZERO_LIMIT_COOL_OFF_ACTIVE_REMOVE]: 'errors.unableToCompleteZero',
    could_not_process_the_request_as_there_is_a_pending_request: 'limits.pendingLimit',
    [code.LIMITS_PENDING_REQUEST_EXTENDED]: 'errors.pendingLimits',
    "limits_requested_shouldn't_exceed_parent_limit_and_shouldn't_recede_child_limit":
      'errors.limitsRangeErrorGeneric',
    unableToComplete: 'errors.unableToComplete',
    unableToCompletePending: 'errors.unableToCompletePending',
    password: 'errors.wrongPassword',
    ' Changes take effect in 1 day ': 'limits.pendingRequest',
    ' Changes take effect in 7 days ': 'limits.pendingRequest',
    'Given RG Limits cannot be deleted as there are pending requests.': 'errors.unableToCompletePending',
    "Limits requested shouldn't exceed parent limit and shouldn't recede child limit":
      'errors.limitsRangeErrorGeneric',
    'Monthly Limit Must be Greater than or Equal to Weekly and Daily Limits':
      'errors.monthlyGreaterThanWeekly',
    'Monthly Limit Must be Greater than or Equal to Daily Limit': 'errors.monthlyGreaterThanDaily',
    'Monthly Limit Must be Greater than or Equal to Weekly Limit': 'errors.monthlyGreaterThanWeekly',
    'Weekly Limit Must be Greater than or Equal to Daily Limit': 'errors.weeklyGreaterThanDaily',
  },
  changePassword: {
    [code.PS_BO_INVALID_REQUEST]: 'errors.unableToComplete',
    [code.OLD_PASSWORD_WRONG]: 'errors.wrongPassword',
    [code.PASSWORD_MATCHED_WITH_OLD]: 'errors.alreadyUsedPassword',
  },
  resetPassword: {
    [code.PASSWORD_RESET_EXPIRED_TOKEN_OR_ALREADY_USED_PASSWORD]:
      'errors.passwordResetExpiredTokenOrAlreadyUsedPassword',
    [code.PASSWORD_MATCHED_WITH_OLD]: 'errors.alreadyUsedPassword',
    [code.PASSWORD_RESET_EXCEEDED_MAXIMUM_ALLOWED_ATTEMPTS]: 'errors.passwordResetExceededMaximumAttempts',
    [code.PASSWORD_RESET_FACE_SCAN_REQUIRED]: 'errors.passwordResetFaceScanRequired',
  },
  verifyPassword: {
    [code.INVALID_PASSWORD]: 'errors.wrongPassword',
  },
  accountClosure: {
    balanceGreaterThanZero: 'accountClosure.balanceValidationError',
    activeBonuses: 'accountClosure.bonusesValidationerror',
  },
  claimBonus: {
    [code.CLAIM_BONUS_INVALID_ID]: 'errors.invalidBonusId',
    [code.CLAIM_BONUS_INACTIVE_ID]: 'errors.inactiveBonusId',
    [code.CLAIM_BONUS_INVALID_OFFER_AMOUNT]: 'errors.invalidOfferAmount',
  },
  userProfile: {
    zip: 'errors.zipCodeRequired',
    phone: 'errors.phoneNumberRequired',
  },
  cashier: {
    [code.TECHNICAL_ERROR]: 'errors.unexpected',
    [code.AMOUNT_IS_OUT_OF_RANGE]: 'errors.amountIsOutOfRange',
    [code.PLATFORM_TECHNICAL_ERROR]: 'errors.unexpected',
    [code.INSUFFICIENT_FUNDS]: 'errors.insufficientFunds',
  },
  britePNP: {
    [code.GENERIC_ERROR]: 'errors.unexpected',
    [code.WRONG_PASSWORD]: 'errors.wrongPassword',
    [code.BRITE_EMAIL_MAPPED_TO_ANOTHER_PNP_USER]: 'errors.pnpPlayerExists',
    [code.BRITE_DUPLICATE_EMAIL_ID]: 'errors.pnpPlayerExists',
    [code.BRITE_RG_CLOSED]: 'errors.pnpClosed',
    [code.RG_COOL_OFF]: 'errors.pnpCoolOff',
    [code.REQUEST_NOT_ALLOWED]: 'errors.unexpected',
    [code.BRITE_ECR_DOESNOT_EXIST]: 'errors.pnpNotExistingUser',
    [code.BRITE_INTERNAL_USER]: 'errors.internalUser',
    [code.BRITE_RG_LIMITS_EXCEEDED]: 'errors.pnpRgLimitsExceed',
    [code.BRITE_DEPOSIT_NOT_ALLOWED]: 'errors.pnpDepositNotAllowed',
    [code.BRITE_DEPOSIT_LIMIT_EXCEEDED]: 'errors.pnpDepositLimitExceed',
    [code.BRITE_AMOUNT_OUT_OF_LIMIT_RANGE]: 'errors.pnpAmountOutOfRange',
    [code.BRITE_INCORRECT_TXN_AMOUNT]: 'errors.pnpIncorrectTransactionAmount',
    [code.BRITE_UNEXPECTED_ERROR]: 'errors.unexpected',
    [code.BRITE_RG_LIMIT_EXCEEDED_STATUS]: 'errors.pnpRgLimitsExceed',
    [code.BRITE_NET_LIMITS_EXCEEDED]: 'errors.netLimitsExceeded',
    DEPOSIT_OPTION_MAX_DAILY_LIMIT_REACHED: 'errors.pnpDepositLimitExceed',
  },
  profileVerification: {
    [code.PROFILE_VERIFICATION_FAILED]: 'errors.profileVerificationFailed',
    [code.PS_BO_PROFILE_VERIFICATION_RETRY_LIMIT_REACHED]: 'errors.profileVerificationMaxLimitReached',
    [code.PS_BO_PROFILE_VERIFICATION_SESSION_EXPIRED]: 'errors.profileVerificationSessionExpired',
    [code.PS_BO_PROFILE_VERIFICATION_INVALID_CODE]: 'errors.profileVerificationInvalidCode',
    [code.PS_BO_PROFILE_VERIFICATION_NOT_INITIATED]: 'errors.profileVerificationNotInitiated',
    100287: 'errors.profileVerificationNotInitiated',
    100288: 'errors.profileVerificationInvalidCode',
    100289: 'errors.profileVerificationSessionExpired',
    100290: 'errors.profileVerificationMaxLimitReached',
  },
  mfaAuth: {
    [code.OSTRIX_OTP_NOT_ENABLED]: 'errors.otpMfaNotEnabled',
    [code.OSTRIX_OTP_TOKEN_INVALID]: 'errors.otpMfaInvalid',
    [code.OSTRIX_UNAUTHORIZED_ERROR]: 'errors.otpSessionExpired',
    [code.OSTRIX_MFA_SESSION_EXPIRED]: 'errors.otpSessionExpired',
    [code.OSTRIX_PLAYER_NOT_FOUND]: 'errors.credentialsMismatch',
  },
  documentVerification: {
    [code.FILE_UPLOAD_API_FAILED]: 'errors.fileApiFailed',
    [code.PLATFORM_TECHNICAL_ERROR]: 'errors.unexpected',
    [code.FILE_UPLOAD_INVALID_REQUEST]: 'errors.fileUploadInvalidRequest',
    [code.FILE_UPLOAD_SESSION_EXPIRED]: 'errors.fileUploadSessionExpired',
    [code.FILE_UPLOAD_INVALID_PARTNER_ID]: 'errors.fileUploadInvalidPartnerId',
    [code.FILE_UPLOAD_INVALID_REFRESH_TOKEN]: 'errors.fileUploadInvalidRefreshToken',
    [code.FILE_UPLOAD_PARTNER_NOT_ALLOWED]: 'errors.fileUploadInvalidPartner',
    [code.FILE_UPLOAD_INVALID_EXTERNAL_ECR_ID]: 'errors.fileUploadInvalidExternalEcrId',
    [code.FILE_UPLOAD_EXTERNAL_ECR]: 'errors.fileUploadExternalEcr',
    [code.FILE_UPLOAD_PROFILE_INCOMPLETE]: 'errors.fileUploadProfileIncomplete',
    [code.FILE_UPLOAD_CORRUPTED]: 'errors.fileUploadCorrupted',
  },
  location: {
    [code.XPOINT_CLOSE_TO_BORDER]: 'errors.xpointCloseToBorder',
    [code.XPOINT_LATEST_SOFTWARE_REQUIRED]: 'errors.xpointLatestSoftwareRequried',
    [code.XPOINT_IP_ANONYMIZER]: 'errors.xpointIpAnonymizer',
    [code.XPOINT_REMOTE_DESKTOP_DETECTED]: 'errors.xpointRemoteDesktopDetected',
    [code.XPOINT_TAMPERING_DEVICE]: 'errors.xpointTamperingDevice',
    [code.XPOINT_TIME_SHIFT_DETECTED]: 'errors.xpointTimeShiftDetected',
    [code.XPOINT_NO_ENOUGH_DATA]: 'errors.xpointNoEnoughData',
    [code.XPOINT_OUT_OF_STATE]: 'errors.xpointOutOfState',
    [code.XPOINT_POTENTIAL_FRAUD]: 'errors.xpointPotentialFraud',
    [code.XPOINT_CHECK_SOMETHING_WENT_WRONG]: 'errors.xpointCheckSomethingWentWrong',
    [code.XPOINT_APP_NOT_RUNNING]: 'errors.xpointAppNotRunning',
    [code.XPOINT_APP_NOT_INSTALLED]: 'errors.xpointAppNotInstalled',
  },
} satisfies Record<string, Record<string, TranslationKey>>;

export type PlatformErrorCategory = keyof typeof ERROR_GROUPS;

type ErrorCode = string | number | null | undefined;
type ErrorTranslations = Readonly<Record<string, TranslationKey>>;

const groups: Readonly<Record<PlatformErrorCategory, ErrorTranslations>> = ERROR_GROUPS;

export const PLATFORM_ERROR_TRANSLATION_MAP = { ...groups, fallback: code.ERROR_UNEXPECTED_KEY } as const;

/** For readers that know no area: where areas differ, the last one wins. */
const MERGED: ErrorTranslations = Object.assign({}, ...Object.values(groups));

/**
 * The text for the first of the codes that the area knows, or nothing; without an area the merged view answers.
 * Codes that arrive as numbers and as texts are the same.
 */
export function getErrorTranslationKey(
  codes: ErrorCode | readonly ErrorCode[],
  group?: PlatformErrorCategory,
): TranslationKey | undefined {
  return firstRow(group ? groups[group] : MERGED, [codes].flat());
}

/** What a code means in every call whose own area does not know better, as that of uploads does. */
const ANYWHERE: ErrorTranslations = { [code.SESSION_EXPIRED_ERROR_CODE]: 'errors.unauthorized' };

/**
 * The text for an answer that no area checks: the endpoint's own area is asked first, so that a refused upload
 * does not speak of a wrong password, then the first area that knows one of the codes.
 */
export function getAnswerErrorTranslationKey(
  codes: readonly ErrorCode[],
  ownGroup?: PlatformErrorCategory,
): TranslationKey | undefined {
  const walk = [ANYWHERE, ...Object.values(groups)];
  for (const group of ownGroup ? [groups[ownGroup], ...walk] : walk) {
    const key = firstRow(group, codes);
    if (key) return key;
  }
  return undefined;
}

function firstRow(rows: ErrorTranslations, codes: readonly ErrorCode[]): TranslationKey | undefined {
  return codes.map((each) => lookup(rows, each)).find(Boolean);
}
