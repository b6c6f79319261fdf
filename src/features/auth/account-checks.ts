import {
  type ChannelVerification,
  type VerificationChannel,
  verificationApi,
} from '#/api/back-office/verification';
import { rememberLogin } from '#/api/pipeline/login';
import { currentLocale } from '#/api/platform-layer/argument';
import { type Terms, termsApi } from '#/api/platform-layer/terms';
import { acknowledgeTerms } from '#/api/player/acknowledge-terms';
import { ACCEPT_SILENTLY, APP_CONFIGURABLE_FEATURES, SHOW, SHOW_AND_CONFIRM } from '#/constants/app';
import { ACCOUNT_VERIFICATION_METHOD, ACCOUNT_VERIFICATION_STATUS } from '#/constants/auth';
import type { CustomFlowStep } from '#/constants/regulatory-steps';
import { CUSTOM_FLOW_ENABLED_LEGISLATIONS, CUSTOM_FLOW_STEPS_MAP } from '#/constants/regulatory-steps';
import { selectIsLoggedIn } from '#/core/auth/selectors';
import { setPendingRegulatorySteps } from '#/core/auth/slice';
import { AppError } from '#/core/errors/app-error';
import { selectLegislation } from '#/core/localisation/selectors';
import { getLogger } from '#/core/logger/logger';
import { selectUserProfile } from '#/core/player/selectors';
import {
  selectIsFeatureEnabledByMarketOrLegislation,
  selectVerificationMethod,
} from '#/core/remote-config/selectors';
import { coreBackOfficeApi } from '#/core/requests/core-endpoints';
import type { UserProfile } from '#/core/requests/records';
import { getState, getStore } from '#/core/store/store';
import { waitShortly } from '#/core/utils/timing';

/**
 * What the operator still wants of the player after a start or a login. A question that no back end answers
 * lets the player on.
 */

const { dispatch } = getStore();

/** Asked anew each time, and not kept up to date afterwards. */
const AFRESH = { subscribe: false, forceRefetch: true } as const;

export async function getUserVerificationStatus(): Promise<boolean> {
  const state = getState();
  const method = selectVerificationMethod(state);
  const ecrExternalId = selectUserProfile(state)?.ecrExternalID;
  if (!method || !ecrExternalId) {
    const missing = method ? 'ecrExternalId' : 'verification method';
    getLogger().warn(`Attempted to get user verification status while ${missing} is not defined, aborting`);
    return true;
  }

  const ask = (channel: VerificationChannel): Promise<ChannelVerification> =>
    dispatch(
      verificationApi.endpoints.getUserProfileVerificationStatus.initiate({ ecrExternalId, channel }, AFRESH),
    ).unwrap();

  if (method === ACCOUNT_VERIFICATION_METHOD.EMAIL_OR_SMS) {
    const answers = await Promise.allSettled([ask('email'), ask('sms')]);
    return answers.some((answer) => answer.status === 'fulfilled' && isVerified(answer.value));
  }
  try {
    const answer = await ask(method);
    if (answer.channelVerificationStatus) return isVerified(answer);
    getLogger().warn('Attempt to get user verification status did not return a proper status', { answer });
  } catch (failure) {
    logFailure('Attempt to get user verification status failed', 'GetUserVerificationStatusError', failure);
  }
  return true;
}

const isVerified = ({ channelVerificationStatus }: ChannelVerification) =>
  channelVerificationStatus === ACCOUNT_VERIFICATION_STATUS.SUCCESS;

/** Also notes the steps in the store, from which the flow takes them. */
export async function hasPendingRegulatorySteps(): Promise<boolean> {
  const state = getState();
  const legislation = selectLegislation(state);
  if (!selectIsLoggedIn(state) || !CUSTOM_FLOW_ENABLED_LEGISLATIONS.includes(legislation)) {
    dispatch(setPendingRegulatorySteps([]));
    return false;
  }

  const isSameLogin = rememberLogin();
  const ecrExternalId = selectUserProfile(state)?.ecrExternalID ?? 'unknown';
  const tags = await dispatch(verificationApi.endpoints.getUserTags.initiate({ ecrExternalId }, AFRESH));
  // A request that fails still shows its last answer.
  if (tags.isError || !tags.data) {
    const message = tags.isError
      ? 'Could not get user tags'
      : 'Could not get user tags while hasPendingRegulatorySteps check';
    logFailure(message, 'GetUserTagsError', tags.error);
    return false;
  }
  const profile = await dispatch(
    coreBackOfficeApi.endpoints.userProfile.initiate(undefined, { subscribe: false }),
  );
  if (profile.isError) {
    logFailure('Could not get user profile', 'GetUserProfileError', profile.error);
    return false;
  }
  if (!isSameLogin()) return false;

  const steps = Object.values<CustomFlowStep>(CUSTOM_FLOW_STEPS_MAP).filter(
    (step) => step.enabledLegislations.includes(legislation) && isPending(step, tags.data, profile.data),
  );
  dispatch(setPendingRegulatorySteps(steps));
  return steps.length > 0;
}

function isPending(
  { componentTags, isEnabledForTag = false, userProfileInfo }: CustomFlowStep,
  tags: readonly string[] = [],
  profile?: UserProfile,
): boolean {
  if (componentTags) return componentTags.some((tag) => tags.includes(tag)) === isEnabledForTag;
  return userProfileInfo !== undefined && !profile?.[userProfileInfo];
}

/** False when the player has to see the current terms. */
export async function getTncAcceptanceStatus(): Promise<boolean> {
  const state = getState();
  const locale = currentLocale();
  const isAsked = selectIsFeatureEnabledByMarketOrLegislation(state, APP_CONFIGURABLE_FEATURES.TNC_ACK_MODAL);
  if (!selectIsLoggedIn(state) || !isAsked || !locale.license) return true;

  const isSameLogin = rememberLogin();
  const { getTnc, getTncStatus } = termsApi.endpoints;
  try {
    const { id, action } = await dispatch(getTnc.initiate(locale, AFRESH)).unwrap();
    const status = await dispatch(getTncStatus.initiate({ tnc: id, license: locale.license }, AFRESH));
    // A request that fails still shows its last answer.
    if (!isSameLogin() || (status.isSuccess && status.data.data?.ack)) return true;

    if (action === ACCEPT_SILENTLY) await waitShortly(acknowledgeSilently(id));
    return action !== SHOW && action !== SHOW_AND_CONFIRM;
  } catch (failure) {
    logFailure('Could not get TNC ID', 'GetTncError', failure);
    return true;
  }
}

async function acknowledgeSilently(tnc: Terms['id']): Promise<void> {
  try {
    await acknowledgeTerms(tnc);
  } catch (failure) {
    logFailure('Could not acknowledge TNC silently', 'AcknowledgeTncError', failure);
  }
}

const logFailure = (message: string, name: string, cause: unknown) =>
  getLogger().error(new AppError(message, name, cause));
