/**
 * Codes with which the back ends refuse a request. One number can mean different things in different areas and
 * has a name for each, so a code is always read together with its area.
 */

// Back-office codes: login, account, password and registration.
export const TECHNICAL_ERROR = 10001;
export const PS_BO_INVALID_REQUEST = 10002;
export const OLD_PASSWORD_WRONG = 10025;
export const PS_BO_DUPLICATE_EMAIL_ID = 10027;
export const ACCOUNT_LOCKED_DUE_TO_RG = 11003;
export const PS_BO_SOMETHING_WENT_WRONG = 11004;
export const INVALID_PASSWORD = 20009;
export const WRONG_PASSWORD_ON_VERIFY = INVALID_PASSWORD;
export const PASSWORD_MATCHED_WITH_OLD = 40022;
export const INVALID_NATIONAL_ID = 40082;
export const PASSWORD_RESET_EXPIRED_TOKEN_OR_ALREADY_USED_PASSWORD = 2;
export const PASSWORD_RESET_EXCEEDED_MAXIMUM_ALLOWED_ATTEMPTS = 100547;
export const PASSWORD_RESET_FACE_SCAN_REQUIRED = 100905;
export const GENERIC_ERROR = 100100;
export const ACCOUNT_NOT_FOUND_DUE_TO_CLOSURE = 100152;
export const PLATFORM_TECHNICAL_ERROR = 100157;
export const WRONG_PASSWORD = 100161;
export const INVALID_LOGIN_REQUEST = 100164;
export const WRONG_EMAIL_ID = 100166;
export const DUPLICATED_EMAIL = 100170;
export const DUPLICATED_USERNAME = 100171;
export const RG_COOL_OFF = 100173;
export const SESSION_EXPIRED_ERROR_CODE = 100187;
export const REQUEST_NOT_ALLOWED = 100195;
export const KYC_VERIFICATION_FAILED = 100201;
export const LINKED_USER_IN_SAME_PARTNER = 100436;
export const CLOSED_FOR_NO_REASON_CUSTOMER_REQ = 100437;
export const CLOSED_FOR_AML = 100441;
export const CLOSED_FOR_KYC_FAIL = 100442;
export const PS_BO_USER_LINKED_IN_SAME_PARTNER = 100449;

// Back-office codes: cashier and bonuses.
export const AMOUNT_IS_OUT_OF_RANGE = 50003;
export const INSUFFICIENT_FUNDS = 100234;
export const CLAIM_BONUS_INVALID_ID = 70002;
export const CLAIM_BONUS_INACTIVE_ID = 70004;
export const CLAIM_BONUS_INVALID_OFFER_AMOUNT = 70005;

// Back-office codes: document upload.
export const FILE_UPLOAD_API_FAILED = 100100;
export const FILE_UPLOAD_INVALID_REQUEST = 100164;
export const FILE_UPLOAD_SESSION_EXPIRED = 100187;
export const FILE_UPLOAD_INVALID_PARTNER_ID = 100191;
export const FILE_UPLOAD_INVALID_REFRESH_TOKEN = 100194;
export const FILE_UPLOAD_PARTNER_NOT_ALLOWED = 100195;
export const FILE_UPLOAD_INVALID_EXTERNAL_ECR_ID = 100196;
export const FILE_UPLOAD_EXTERNAL_ECR = 100197;
export const FILE_UPLOAD_PROFILE_INCOMPLETE = 100306;
export const FILE_UPLOAD_CORRUPTED = 100403;

// Back-office codes: profile verification (the e-mail and phone verification codes).
export const PROFILE_VERIFICATION_NOT_INITIATED = 100287;
export const PROFILE_VERIFICATION_INVALID_CODE = 100288;
export const PROFILE_VERIFICATION_SESSION_EXPIRED = 100289;
export const PROFILE_VERIFICATION_RETRY_LIMIT_REACHED = 100290;
export const PS_BO_PROFILE_VERIFICATION_RETRY_LIMIT_REACHED = 40017;
export const PS_BO_PROFILE_VERIFICATION_SESSION_EXPIRED = 40018;
export const PS_BO_PROFILE_VERIFICATION_INVALID_CODE = 40019;
export const PS_BO_PROFILE_VERIFICATION_NOT_INITIATED = 40020;

// Back-office codes and texts: limits. Answers are matched by error id and by description, the latter in full.
export const SOMETHING_WENT_WRONG = 100100;
export const LIMITS_NOT_IN_RANGE = 100164;
export const PENDING_LIMITS = 100296;
export const LIMITS_PENDING_REQUEST = 'could_not_process_the_request_as_there_is_a_pending_request';
export const LIMITS_PENDING_REQUEST_EXTENDED =
  'could_not_process_the_request_as_there_is_a_pending_request_error';
export const PS_BO_ZERO_LIMIT_COOL_OFF_ACTIVE =
  'deposit_limit_cannot_be_changed_or_removed_before_the_180-days_cool-off_period_ends.';
export const PS_BO_ZERO_LIMIT_COOL_OFF_ACTIVE_REMOVE =
  'Deposit limit cannot be changed before the 6.0-month cool-off period ends';

// Back-office text codes.
export const PS_BO_TECHNICAL_ERROR = 'TECHNICAL_ERROR';
export const PS_BO_INVALID_NATIONAL_ID = 'INVALID_NATIONAL_ID';
export const PS_BO_INVALID_STATE_NAME = 'INVALID_STATE_NAME';
export const INACTIVE_GAME = 'INACTIVE_GAME';
export const GAMEPLAY_BLOCKED = 'PRODUCT_BLOCKED_AS_AGENT_BLOCKED_FROM_BO';

// Pay-and-play (Brite) codes and texts.
export const BRITE_EMAIL_MAPPED_TO_ANOTHER_PNP_USER = 100163;
export const BRITE_DUPLICATE_EMAIL_ID = 100170;
export const BRITE_RG_CLOSED = 100172;
export const BRITE_ECR_DOESNOT_EXIST = 100196;
export const BRITE_INTERNAL_USER = 100220;
export const BRITE_RG_LIMITS_EXCEEDED = 100238;
export const BRITE_DEPOSIT_NOT_ALLOWED = 100239;
export const BRITE_DEPOSIT_LIMIT_EXCEEDED = 100240;
export const BRITE_AMOUNT_OUT_OF_LIMIT_RANGE = 100255;
export const BRITE_INCORRECT_TXN_AMOUNT = 100261;
export const BRITE_UNEXPECTED_ERROR = 100465;
export const BRITE_RG_LIMIT_EXCEEDED_STATUS = 'RG_LIMITS_EXCEEDED';
export const BRITE_NET_LIMITS_EXCEEDED = 'NET_LIMITS_EXCEEDED';

// Platform-layer error texts.
export const OSTRIX_UNAUTHORIZED_ERROR = 'Unauthorized';
export const OSTRIX_OTP_NOT_ENABLED = 'error.otp.not-enabled';
export const OSTRIX_OTP_TOKEN_INVALID = 'error.otp.token-invalid';
export const OSTRIX_MFA_SESSION_EXPIRED = 'error.mfa.session_expired';
export const OSTRIX_PLAYER_NOT_FOUND = 'error.player.not-found';
export const OSTRIX_SOMETHING_WENT_WRONG = 'error.something-went-wrong';
export const REGISTRATION_INVALID_PAYLOAD = 'error.registration.invalid-payload';

// Geolocation-compliance codes.
export const XPOINT_CLOSE_TO_BORDER = 3000;
export const XPOINT_LATEST_SOFTWARE_REQUIRED = 3001;
export const XPOINT_IP_ANONYMIZER = 3002;
export const XPOINT_REMOTE_DESKTOP_DETECTED = 3003;
export const XPOINT_TAMPERING_DEVICE = 3004;
export const XPOINT_TIME_SHIFT_DETECTED = 3006;
export const XPOINT_NO_ENOUGH_DATA = 4000;
export const XPOINT_OUT_OF_STATE = 4001;
export const XPOINT_POTENTIAL_FRAUD = 4003;
export const XPOINT_CHECK_SOMETHING_WENT_WRONG = 'XPOINT_CHECK_SOMETHING_WENT_WRONG';
export const XPOINT_APP_NOT_RUNNING = 'XPOINT_APP_NOT_RUNNING';
export const XPOINT_APP_NOT_INSTALLED = 'XPOINT_APP_NOT_INSTALLED';

// National self-exclusion reasons and the app's own code.
export const OCSE_LOGIN_ERROR = 'CLOSED_FOR_NATIONAL_SE_REGISTER';
export const OCSE_REGISTRATION_ERROR = 'NATIONAL_SELF_EXCLUSION_ACTIVE';
export const ERROR_AUTHENTICATION_OUTSIDE_LEGISLATION = 'ERROR_AUTHENTICATION_OUTSIDE_LEGISLATION';

// Translation keys that the error tables share.
export const ERROR_UNEXPECTED_KEY = 'errors.unexpected';
export const ERROR_AUTHENTICATION_KEY = 'errors.authenticationError';
export const OCSE_ERROR_MSG = 'errors.accountLockedDueToCSE';
