/*
 * These endpoints read and change the player's profile, employer details, subscription
 * preferences, password, e-mail and screen name. Each is a POST built by `post`, so the partner
 * credentials go into its body, and the options beside the address settle how long it is tried and
 * who judges the answer. Reads and writes meet through cache tags: a change invalidates a tag, and
 * the queries in use that provide it are fetched again. `acceptProfile` stands apart from the
 * table: it takes a raw profile answer, throws when the profile is refused, and otherwise records
 * whose profile it is.
 */
import type { AxiosResponse } from 'axios';
import { SETTLED_BY_CALLER } from '#/api/pipeline/send-once';
import { appContext } from '#/core/app-context';
import { vedidavurEvorurodiBoApi } from '#/core/requests/caches';
import { FOR_PLAYER, post, withProduct } from '#/core/requests/post';
import type { UserProfile } from '#/core/requests/records';
import { served } from '#/core/served/read-served';
import { flag, record, type Served, text } from '#/core/served/shapes';
import { MMKVEncryptedStorage } from '#/core/storage/stores';
import { nextTick } from '#/core/utils/timing';
import { checkChange, logRefusal, type PsResponse, refuseQuietly } from './answer-check';

/**
 * `Omit` takes the members of an answer, such as its error code, out of the profile, so that a
 * profile just read cannot send them back as changes. The members declared here are all optional:
 * a call that saves a document number need not mention a zip code.
 */
export interface ProfileChanges extends Omit<UserProfile, keyof PsResponse> {
  /**
   * `flag` carries the yes or no; the type leaves no other choice for `category` and `program`.
   */
  pepAndSanctionDetails?: { flag: boolean; category: 'PEP'; program: null };
  /** As the check of a bank's customer names them. */
  gender?: 'F' | 'M';
  zipCode?: string;
  nationalId?: string;
  /**
   * Null and left out are different here: JSON keeps a null member but drops an undefined one.
   */
  nationalIdDocType?: 'Passport' | 'ID' | null;
}

/**
 * One shape serves twice: `served` reads the answer of `getUserBusinessDetails` by it, and the
 * type below is derived from it. A member added here therefore changes both.
 */
const userBusinessDetails = record({
  employerName: text,
  streetAddress: text,
  cityName: text,
  country: text,
  postalCode: text,
  province: text,
  businessTelephoneExtension: text,
  businessTelephoneNumber: text,
});
/**
 * The result of the query is also the argument of `updateUserBusinessDetails`, so a form can
 * change what it was given and send the whole back.
 */
export type UserBusinessDetails = Served<typeof userBusinessDetails>;

/**
 * Read and sent in the same form, as the employer details are.
 */
const subscriptionPreferences = record({ emailSubscribed: flag, mobileSubscribed: flag });
export type SubscriptionPreferences = Served<typeof subscriptionPreferences>;

/**
 * Within each option object the later member wins, so `responseInterceptor` has to stay after the
 * spreads to hold whatever they bring. `FOR_PLAYER` is left out where the call must work without a
 * login, as in `forgotPassword`, or where the argument names the player itself, as in
 * `updateEmail` and `setScreenName`.
 */
export const profileApi = vedidavurEvorurodiBoApi.injectEndpoints({
  // `updatePassword`, `forgotPassword` and `setScreenName` invalidate no tag, so cached answers
  // stay as they are after them.
  endpoints: (build) => ({
    updateUserProfile: build.mutation<PsResponse, ProfileChanges>({
      query: post('/ecr/ups/updateUserProfile', {
        ...FOR_PLAYER,
        ...SETTLED_BY_CALLER,
        responseInterceptor: checkChange(),
      }),
      invalidatesTags: ['USER_PROFILE'],
    }),
    /** As `updateUserProfile`, for what the app does by itself: the player hears nothing of it. */
    fillUserProfile: build.mutation<PsResponse, ProfileChanges>({
      query: post('/ecr/ups/updateUserProfile', {
        ...FOR_PLAYER,
        ...SETTLED_BY_CALLER,
        responseInterceptor: refuseQuietly,
      }),
      // Another country starts the app anew, which would close what the player has opened by now.
      invalidatesTags: (_result, _error, { countryCode }) => (countryCode ? [] : ['USER_PROFILE']),
    }),
    /** Goes on until it has arrived: once too often does no harm, and nobody would ask for the number again. */
    saveDocumentNumber: build.mutation<PsResponse, Pick<ProfileChanges, 'nationalId' | 'nationalIdDocType'>>({
      query: post('/ecr/ups/updateUserProfile', {
        ...FOR_PLAYER,
        patience: 'long',
        bypassMaintenanceMode: true,
        showToastOnNetworkError: false,
        responseInterceptor: checkChange(),
      }),
      invalidatesTags: ['USER_PROFILE'],
    }),
    updatePlayerDetailsAcknowledgement: build.mutation<PsResponse, { ecrExternalID: string }>({
      query: post('/ecr/ups/updatePlayerDetailsAcknowledgement', { ...FOR_PLAYER, patience: 'long' }),
      invalidatesTags: ['USER_PROFILE'],
    }),
    getUserBusinessDetails: build.query<UserBusinessDetails, void>({
      query: post('/ecr/ups/getEmployerDetails', { ...FOR_PLAYER, patience: 'long' }),
      transformResponse: served(userBusinessDetails),
      providesTags: ['USER_BUSINESS_DETAILS'],
    }),
    updateUserBusinessDetails: build.mutation<PsResponse, UserBusinessDetails>({
      query: post('/ecr/ups/updateEmployerDetails', {
        ...FOR_PLAYER,
        patience: 'long',
        responseInterceptor: checkChange(),
      }),
      invalidatesTags: ['USER_BUSINESS_DETAILS'],
    }),
    getSubscriptionPreferences: build.query<PsResponse & SubscriptionPreferences, void>({
      query: post('/ecr/ups/getSubscriptionPreferences', { ...FOR_PLAYER, patience: 'long' }),
      transformResponse: served(subscriptionPreferences),
      providesTags: ['SUBSCRIPTION_PREFS'],
    }),
    updateSubscriptionPreferences: build.mutation<PsResponse, SubscriptionPreferences>({
      query: post('/ecr/ups/updateSubscriptionPreferences', {
        ...FOR_PLAYER,
        ...SETTLED_BY_CALLER,
        body: withProduct,
        responseInterceptor: checkChange(),
      }),
      // Also after a failure, as an answer that was lost may have been a success.
      invalidatesTags: ['SUBSCRIPTION_PREFS'],
    }),
    updatePassword: build.mutation<PsResponse, { oldPassword: string; newPassword: string }>({
      query: post('/ecr/ups/updatePassword', {
        ...FOR_PLAYER,
        ...SETTLED_BY_CALLER,
        body: withProduct,
        responseInterceptor: checkChange('changePassword'),
      }),
    }),
    forgotPassword: build.mutation<PsResponse, { emailId: string }>({
      query: post('/ecr/ups/forgotPassword', {
        patience: 'once',
        body: withProduct,
        responseInterceptor: false,
      }),
    }),
    updateEmail: build.mutation<PsResponse, { newEmailId: string; ecrExternalId: string }>({
      query: post('/ecr/ups/updateEmailId', {
        patience: 'once',
        toastNetworkErrorMessage: 'snackbar.error',
        responseInterceptor: checkChange(),
      }),
      invalidatesTags: ['USER_PROFILE'],
    }),
    setScreenName: build.mutation<PsResponse, { screenName: string; ecrExternalId: string }>({
      query: post('/ecr/ups/setScreenName', {
        patience: 'once',
        showToastOnNetworkError: false,
        responseInterceptor: refuseQuietly,
      }),
    }),
  }),
});

/**
 * The hook names are made from the endpoint names, so renaming an endpoint renames its hook.
 * `fillUserProfile` has no hook in this list and is reached through `profileApi.endpoints`.
 */
export const {
  useUpdateUserProfileMutation,
  useSaveDocumentNumberMutation,
  useUpdatePlayerDetailsAcknowledgementMutation,
  useGetUserBusinessDetailsQuery,
  useUpdateUserBusinessDetailsMutation,
  useGetSubscriptionPreferencesQuery,
  useUpdateSubscriptionPreferencesMutation,
  useUpdatePasswordMutation,
  useForgotPasswordMutation,
  useUpdateEmailMutation,
  useSetScreenNameMutation,
} = profileApi;

/** Without a profile the app can do nothing for the player: a refusal ends the login. */
export function acceptProfile(answer: AxiosResponse<UserProfile | null | undefined>): AxiosResponse {
  // An answer without data yields neither an error code nor an id, and so passes through
  // unchanged.
  const { errorCode, ecrExternalID } = answer.data ?? {};
  if (errorCode) {
    logRefusal(answer.data, 'getUserProfile error', 'ProfileError');
    // What is thrown is a copy of the answer and not an `Error`, so `instanceof Error` does not
    // recognise it; the error code stands in as its message.
    throw { ...answer, message: errorCode, endsLogin: true };
  }
  // Without an id the footprint of before is kept.
  if (ecrExternalID) {
    // The answer has not been read by its shape yet: some back offices count their ids.
    const playerId = String(ecrExternalID);
    // The footprint is set at once, so whatever runs after this function already finds it; only
    // the write to storage is put off.
    appContext.userFootprint = playerId;
    nextTick(() => MMKVEncryptedStorage.set('last_known_user_ecr_external_id', playerId));
  }
  // The data itself is not converted: an id of 42 is remembered as '42' but is still the number 42
  // in the answer.
  return answer;
}
