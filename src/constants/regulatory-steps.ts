import { OCR_CHECK_TAGS, USER_TAGS } from './bonuses';

/** A regulatory step the player has to pass; its screen is found by `stepName`. */
export interface CustomFlowStep {
  stepName: string;
  componentTags?: string[];
  /** Whether holding one of the tags makes the step pending, or holding none. */
  isEnabledForTag?: boolean;
  /** Profile field whose absence makes the step pending. */
  userProfileInfo?: 'industry' | 'occupation';
  enabledLegislations: string[];
  representation: 'modal' | 'notification';
  titleKey?: string;
  notificationTitle?: string;
  notificationDuration?: number;
}

/** Where the regulator wants more of a player than the registration asked. */
export const CUSTOM_FLOW_ENABLED_LEGISLATIONS: readonly string[] = ['ontario'];

/** Where the account tells of the help line for players. */
export const RG_INFO_BOX_ENABLED_LEGISLATIONS = ['ontario'] as const;

const everywhere = {
  enabledLegislations: [...CUSTOM_FLOW_ENABLED_LEGISLATIONS],
  representation: 'modal' as const,
};
const confirmDetails = { ...everywhere, titleKey: 'generic.confirmYourDetails' };

/** In the order in which the player meets them. */
export const CUSTOM_FLOW_STEPS_MAP = {
  newRegulationStep: {
    ...everywhere,
    stepName: 'NewRegulationStepModal',
    componentTags: [USER_TAGS.NEW_LICENSE_FE_STEP_PASS],
    titleKey: 'generic.newRegulation',
  },
  pepAndSanctionStep: {
    ...confirmDetails,
    stepName: 'PepAndSanctionStepModal',
    componentTags: [USER_TAGS.PEP_FE_STEP_PASS],
  },
  industryStep: { ...confirmDetails, stepName: 'IndustryStepModal', userProfileInfo: 'industry' },
  occupationStep: { ...confirmDetails, stepName: 'OccupationStepModal', userProfileInfo: 'occupation' },
  businessDetailsStep: {
    ...confirmDetails,
    stepName: 'BusinessDetailsStepModal',
    componentTags: [USER_TAGS.BUSINESS_DETAILS_FE_STEP_PASS],
  },
  ocrCheckStep: {
    ...everywhere,
    stepName: 'OcrCheckStepModal',
    componentTags: [
      OCR_CHECK_TAGS.ONTARIO_CHECK_PASS,
      OCR_CHECK_TAGS.ONTARIO_CHECK_PENDING,
      OCR_CHECK_TAGS.ONTARIO_CREDIT_VERIFIED,
      OCR_CHECK_TAGS.ONTARIO_OCR_VERIFIED,
      OCR_CHECK_TAGS.ONTARIO_DUAL_VERIFIED,
    ],
  },
  pendingReviewStep: {
    ...everywhere,
    stepName: 'PendingReviewStepModal',
    componentTags: [OCR_CHECK_TAGS.ONTARIO_CHECK_PENDING],
    isEnabledForTag: true,
    titleKey: 'generic.pendingReview',
  },
  setLimitsStep: {
    ...everywhere,
    stepName: 'SetLimitsStepModal',
    componentTags: [USER_TAGS.LIMITS_FE_STEP_PASS],
    representation: 'notification',
    titleKey: 'labels.setYourLimits',
    notificationTitle: 'generic.setLimitsInfo',
  },
} satisfies Record<string, CustomFlowStep>;
