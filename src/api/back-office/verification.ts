/*
 * These endpoints confirm a player's e-mail address or phone by a code, show and upload identity
 * documents, keep the player's tags and check a password. Most calls are described directly by
 * `post`; where the caller also passes transport settings, the query first parts them from the
 * data, so that they steer the request and stay out of its body. Sending a code and adding a tag
 * each invalidate the cached state they may have changed. `checkPassword` turns a refused password
 * into a thrown answer with a message for the player.
 */
import type { AxiosResponse } from 'axios';
import { SETTLED_BY_CALLER } from '#/api/pipeline/send-once';
import { type KycStatus, PS_RESPONSE_STATUS } from '#/constants/bonuses';
import { WRONG_PASSWORD_ON_VERIFY } from '#/constants/errors';
import { type BaseQueryArgs, vedidavurEvorurodiBoApi } from '#/core/requests/caches';
import { FOR_PLAYER, pick, post, withProduct } from '#/core/requests/post';
import { served } from '#/core/served/read-served';
import { list, record, type Served, text, toCode, word } from '#/core/served/shapes';
import type { PlayerTag } from '#/core/services';
import { translate } from '#/core/translation/i18n';
import { checkAnswer, checkChange, type PsResponse } from './answer-check';

export type VerificationChannel = 'email' | 'sms';

/**
 * Both members are part of the cache key of `getUserProfileVerificationStatus`, so e-mail and SMS
 * have an entry each. The tag has no id, and a submitted code therefore makes both entries stale.
 */
interface PlayerChannel {
  ecrExternalId: string;
  channel: VerificationChannel;
}

/**
 * Only the member beyond the usual `PsResponse` ones is described here; the type below joins the
 * two.
 */
const channelVerification = record({ channelVerificationStatus: text });
export type ChannelVerification = PsResponse & Served<typeof channelVerification>;

const verificationDetails = record({ verificationStatus: word<KycStatus>(), comment: text });

/**
 * Six kinds of proof share one shape, a status with a comment. The names are the keys by which the
 * answer is read, so respelling one changes what is looked up.
 */
const kycVerificationDetails = record({
  addressVerificationDetails: verificationDetails,
  identityVerificationDetails: verificationDetails,
  sourceOfIncomeVerificationDetails: verificationDetails,
  paymentInstruementVerificationDetails: verificationDetails,
  ageVerificationDetails: verificationDetails,
  contactVerificationDetails: verificationDetails,
});
export type KycVerificationDetails = Served<typeof kycVerificationDetails>;

/**
 * All but `options` is the body of the upload.
 */
export interface KycUploadPayload {
  ecrExternalId: string;
  documentType: { fileType: string; filePart: string; fileData: string; documentID: number }[];
  kycVerificationData: {
    profileId: string;
    uploadKycTypes: string[];
    uploadVerificationSatus: KycStatus;
    documentID: number;
  }[];
  /**
   * A progress callback and a cancel token belong to the running request and cannot be written as
   * JSON, so the query takes them out before the body is built.
   */
  options?: Pick<BaseQueryArgs, 'onUploadProgress' | 'cancelToken'>;
}

/**
 * `addTag` and `uploadDocuments` are constants declared further down. That works because they are
 * used only inside query functions, which run after the module has loaded. `checkPassword` is read
 * while the table is being built, and has to remain a hoisted function declaration: as a constant
 * it would fail on import.
 */
export const verificationApi = vedidavurEvorurodiBoApi.injectEndpoints({
  endpoints: (build) => ({
    getUserProfileVerificationStatus: build.query<ChannelVerification, PlayerChannel>({
      query: post('/ecr/cvs/verificationStatus', { patience: 'long' }),
      transformResponse: served(channelVerification),
      providesTags: ['USER_VERIFICATION_STATUS'],
    }),
    requestVerificationCode: build.mutation<PsResponse, PlayerChannel>({
      query: post('/ecr/cvs/sendChannelVerificationCode', {
        patience: 'once',
        toastNetworkErrorMessage: 'snackbar.error',
        responseInterceptor: checkChange('profileVerification'),
      }),
    }),
    submitProfileVerificationCode: build.mutation<ChannelVerification, PlayerChannel & { code: string }>({
      query: post('/ecr/cvs/verifyChannel', {
        patience: 'once',
        // The argument { channel: 'sms', code: '1234' } goes out as { channel: 'sms',
        // verificationCode: '1234' }, next to the player's id and the credentials.
        body: ({ code, ...channel }) => ({ ...channel, verificationCode: code }),
        showToastOnNetworkError: false,
        responseInterceptor: false,
      }),
      // Also after a failure, as an answer that was lost may have been a success.
      invalidatesTags: ['USER_VERIFICATION_STATUS'],
    }),
    getUserKYCVerificationDetails: build.query<KycVerificationDetails, void>({
      query: post('/ecr/ups/getUserKYCVerificationDetails', {
        ...FOR_PLAYER,
        patience: 'long',
        body: withProduct,
      }),
      transformResponse: served(kycVerificationDetails),
    }),
    uploadKYCVerificationDocuments: build.mutation<PsResponse, KycUploadPayload>({
      // Without `options` both settings are undefined and the upload runs with neither progress
      // nor a way to cancel it.
      query: ({ options, ...documents }) => ({
        ...uploadDocuments(documents),
        onUploadProgress: options?.onUploadProgress,
        cancelToken: options?.cancelToken,
      }),
    }),
    getUserTags: build.query<string[] | undefined, { ecrExternalId: string }>({
      query: post('/ecr/ups/getUserTags', { ...FOR_PLAYER, patience: 'long', body: () => ({}) }),
      transformResponse: pick('tag', list(text)),
      providesTags: ['USER_TAGS'],
    }),
    addUserTag: build.mutation<PsResponse, PlayerTag & Pick<BaseQueryArgs, 'retry'>>({
      // `retry` is parted from the tag because `addTag` sends its whole argument as the body.
      query: ({ retry, ...tag }) => ({ ...addTag(tag), retry }),
      invalidatesTags: ['USER_TAGS'],
    }),
    verifyPassword: build.mutation<PsResponse, { ecrExternalId: string; password: string }>({
      query: post('/ecr/auth/verifyPassword', { patience: 'long', responseInterceptor: checkPassword }),
    }),
  }),
});

/** Whoever lets the player wait for it tells of a failure in words of their own. */
const addTag = post<PlayerTag>('/ecr/ups/addUserTags', { patience: 'late', responseInterceptor: false });

/**
 * Files may take long on a slow line, hence five minutes (300,000 ms). The timeout follows the
 * spread so that it wins over one from there.
 */
const uploadDocuments = post<Omit<KycUploadPayload, 'options'>>('/ecr/ups/uploadKYCVerificationDocuments', {
  ...SETTLED_BY_CALLER,
  timeout: 300_000,
  responseInterceptor: checkAnswer('documentVerification'),
});

/** The form that asked for the password shows the message itself. */
function checkPassword(answer: AxiosResponse<PsResponse>): AxiosResponse {
  const { status, errorId } = answer.data;
  // Any status but a failure goes on untouched, a missing one included.
  if (status !== PS_RESPONSE_STATUS.FAILURE) return answer;
  // Only the one known code blames the password; any other, or none, gets the general message.
  const key =
    toCode(errorId) === WRONG_PASSWORD_ON_VERIFY ? 'errors.wrongPassword' : 'errors.somethingWentWrong';
  // The message is translated at the moment of failure, so it keeps the language of that moment.
  throw { ...answer, message: translate(key) };
}

/**
 * `getUserKYCVerificationDetails` provides no tag, so no mutation refreshes it. Its lazy hook lets
 * a screen ask at a moment of its own choosing.
 */
export const {
  useRequestVerificationCodeMutation,
  useGetUserProfileVerificationStatusQuery,
  useSubmitProfileVerificationCodeMutation,
  useGetUserKYCVerificationDetailsQuery,
  useLazyGetUserKYCVerificationDetailsQuery,
  useUploadKYCVerificationDocumentsMutation,
  useGetUserTagsQuery,
  useAddUserTagMutation,
  useVerifyPasswordMutation,
} = verificationApi;
