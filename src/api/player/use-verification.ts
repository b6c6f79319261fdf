import {
  useGetUserKYCVerificationDetailsQuery,
  useGetUserProfileVerificationStatusQuery,
  type VerificationChannel,
} from '#/api/back-office/verification';
import { KYC_STATUS } from '#/constants/bonuses';
import { useThisQuestion } from '#/core/requests/use-this-question';
import { skipToken } from '#/core/store/hooks';
import { type PlayerQueryOptions, useIsPlayerReady, usePlayerId } from './query-options';

export interface KycVerificationOptions extends PlayerQueryOptions {
  /** Documents under review do not count as in progress. */
  omitPendingStatus?: boolean;
}

export function useKycVerification({
  skip = false,
  refetch = 5,
  omitPendingStatus = false,
}: KycVerificationOptions = {}) {
  const isReady = useIsPlayerReady();
  const playerId = usePlayerId();
  const query = useGetUserKYCVerificationDetailsQuery(undefined, {
    skip: skip || !isReady || !playerId,
    refetchOnMountOrArgChange: refetch,
  });

  const details = query.currentData;
  const statuses = {
    addressVerificationStatus: details?.addressVerificationDetails?.verificationStatus,
    identityVerificationStatus: details?.identityVerificationDetails?.verificationStatus,
    sourceOfIncomeVerificationStatus: details?.sourceOfIncomeVerificationDetails?.verificationStatus,
    paymentInstruementVerificationStatus: details?.paymentInstruementVerificationDetails?.verificationStatus,
  };
  const found = Object.values(statuses);

  return {
    ...query,
    ...statuses,
    isKycRequested: found.includes(KYC_STATUS.REQUESTED),
    isKycInProgress:
      found.includes(KYC_STATUS.FAILED) || (!omitPendingStatus && found.includes(KYC_STATUS.PENDING)),
  };
}

export function useGetUserVerificationStatus(channel: VerificationChannel | null | undefined) {
  const ecrExternalId = usePlayerId();
  return useThisQuestion(
    useGetUserProfileVerificationStatusQuery(
      ecrExternalId && channel ? { ecrExternalId, channel } : skipToken,
    ),
  );
}
