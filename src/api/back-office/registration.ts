import { vedidavurEvorurodiBoApi } from '#/core/requests/caches';
import { post } from '#/core/requests/post';
import { checkAnswer, type PsResponse } from './answer-check';

/** The player waits for the answer, and goes on without it. */
const FIELD_CHECK = { patience: 'short', responseInterceptor: false } as const;

export const registrationApi = vedidavurEvorurodiBoApi.injectEndpoints({
  endpoints: (build) => ({
    /** The record brings its own partner credentials. */
    registration: build.mutation<PsResponse & { ecrExternalID?: string }, object>({
      query: (body) => ({
        url: '/ecr/registration/register',
        method: 'POST',
        body,
        responseInterceptor: checkAnswer('registration'),
        patience: 'once',
      }),
    }),
    checkIsUniqueEmail: build.mutation<PsResponse & { externalId?: string }, { emailID: string }>({
      query: post('/ecr/registration/emailExist', FIELD_CHECK),
    }),
    /**
     * Tells what came of a registration whose answer got lost. That is worth waiting for: without it nobody knows
     * whether the player has an account.
     */
    findAccount: build.mutation<PsResponse & { externalId?: string }, { emailID: string }>({
      query: post('/ecr/registration/emailExist', {
        patience: 'long',
        retry: 2,
        bypassMaintenanceMode: true,
        showToastOnNetworkError: false,
        responseInterceptor: false,
      }),
    }),
    checkUserAvailability: build.mutation<PsResponse, { mobileNumber: string; mobileIsdCode: string }>({
      query: post('/ecr/registration/checkUserAvailability', FIELD_CHECK),
    }),
  }),
});

export const { useRegistrationMutation, useCheckIsUniqueEmailMutation, useCheckUserAvailabilityMutation } =
  registrationApi;
