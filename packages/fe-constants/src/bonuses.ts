import { mirror, type ValueOf } from './table';

/** How a reward is obtained. */
export const BONUS_QUIALIFICATION = mirror('DEPOSIT', 'FREE');

export const BONUS_TYPE = mirror('RELOAD_BONUS', 'FREE_SPINS', 'HYBRID');

export const BONUS_CATEGORY = mirror('CASHOUT_RESTRICT', 'RELEASE_RESTRICT');

export const CASHBACK_STATUS = mirror('ACTIVE', 'CLAIMABLE');

/** Tags on the player's back-office account. */
export const USER_TAGS = {
  PEP_FULL_MATCH: 'PEP/Sanctions-FullMatch',
  PEP_REVIEW: 'PEP/Sanctions-Review',
  NEW_LICENSE_FE_STEP_PASS: 'FE/NewLicenseStepPass',
  PEP_FE_STEP_PASS: 'FE/PepStepPass',
  BUSINESS_DETAILS_FE_STEP_PASS: 'FE/BusinessDetailsStepPass',
  LIMITS_FE_STEP_PASS: 'FE/LimitsStepPass',
  /** A hyphen and the raffle's id follow. */
  RAFFLES_COMMS: 'RC',
  BR_MISSING_PROFILE: 'BR_MISSING_PROFILE',
  GAMEPLAY_BLOCKED: 'GP-Block',
  DP_WD_BLOCK: 'DP/WD Block',
} as const;

/** Player tags of the Ontario identity and credit checks. */
export const OCR_CHECK_TAGS = {
  ONTARIO_CHECK_PASS: 'OntarioKYCPASS',
  ONTARIO_CHECK_PENDING: 'OntarioKYCPENDING',
  ONTARIO_CHECK_FAIL: 'OntarioKYCFAIL',
  ONTARIO_CHECK_NOT_DONE: 'OntarioKYCNOTDONE',
  ONTARIO_CHECK_REVIEW: 'OntarioKYCREVIEW',
  ONTARIO_CREDIT_FAIL: 'OntarioCREDITFAIL',
  ONTARIO_CREDIT_VERIFIED: 'CreditVerified',
  ONTARIO_OCR_VERIFIED: 'OCRVerified',
  ONTARIO_DUAL_VERIFIED: 'DualVerified',
} as const;

export const CREDIT_CHECK_TAGS = mirror('M1', 'M2', 'N', 'F1');

/** Verification status of a document kind. */
export const KYC_STATUS = {
  NEW: 'vrfn_new',
  REQUESTED: 'vrfn_requested',
  PENDING: 'vrfn_init',
  VERIFIED: 'vrfn_verified',
  FAILED: 'vrfn_failed',
  EXPIRED: 'vrfn_expired',
} as const;
export type KycStatus = ValueOf<typeof KYC_STATUS>;

/** Status of a deposit record. */
export const TXN_STATUS = {
  SUCCESS: 'txn_confirmed_success',
  FAILED: 'txn_confirmed_failure',
  PENDING: 'txn_initiated',
} as const;

/** Status of a back-office answer. */
export const PS_RESPONSE_STATUS = mirror('SUCCESS', 'FAILURE', 'PENDING');
