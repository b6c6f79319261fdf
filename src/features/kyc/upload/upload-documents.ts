import type { CancelToken } from 'axios';
import { verificationApi } from '#/api/back-office/verification';
import { settle } from '#/api/pipeline/send-once';
import { KYC_STATUS, PS_RESPONSE_STATUS } from '#/constants/bonuses';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { selectUserProfile } from '#/core/player/selectors';
import { getState, getStore } from '#/core/store/store';
import { Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';
import { KYC_CATEGORIES, type KYCMethod } from '../vocabulary';
import type { KycDocumentFile } from './kyc-files';
import { prepareDocuments } from './prepare-documents';

const { uploadKYCVerificationDocuments, getUserKYCVerificationDetails } = verificationApi.endpoints;

interface Order {
  selected: readonly KycDocumentFile[];
  method: KYCMethod;
  cancelToken: CancelToken;
  /** In whole percent of what is to be sent; 0 when the sending begins. */
  onProgress(progress: number): void;
}

/** Sends all of the documents or none. True when the back office has taken them; otherwise the player has been told. */
export async function uploadDocuments({
  selected,
  method,
  cancelToken,
  onProgress,
}: Order): Promise<boolean> {
  const { dispatch } = getStore();
  try {
    const ecrExternalId = selectUserProfile(getState())?.ecrExternalID;
    if (!ecrExternalId) throw new Error('EcrExternalId is not defined');
    const documents = await prepareDocuments(selected, method, ecrExternalId);
    if (cancelToken.reason) return false;

    onProgress(0);
    const answer = await dispatch(
      uploadKYCVerificationDocuments.initiate({
        ecrExternalId,
        ...documents,
        options: {
          cancelToken,
          onUploadProgress: ({ loaded, total }) => onProgress(total ? Math.round((loaded * 100) / total) : 0),
        },
      }),
    );
    if (answer.data?.status === PS_RESPONSE_STATUS.FAILURE) throw new Error('The back office has refused');

    const details = await dispatch(
      getUserKYCVerificationDetails.initiate(undefined, { forceRefetch: true, subscribe: false }),
    );
    const { detailsField } = KYC_CATEGORIES[method];
    const outcome = await settle(
      answer,
      async () => details.isSuccess && details.data[detailsField]?.verificationStatus === KYC_STATUS.PENDING,
    );
    // Documents that have arrived must not look unsent for want of an answer.
    if (outcome === 'done' && !details.isSuccess) {
      dispatch(
        verificationApi.util.updateQueryData('getUserKYCVerificationDetails', undefined, (known) => {
          known[detailsField] = { verificationStatus: KYC_STATUS.PENDING };
        }),
      );
    }
    if (outcome === 'failed' && !cancelToken.reason) {
      Toast.error({ title: translate('errors.somethingWentWrong') });
    }
    return outcome === 'done';
  } catch (failure) {
    // The files of an upload that was given up may be gone.
    if (cancelToken.reason) return false;
    getLogger().error(new AppError('Error uploading file', 'useKYCUpload', failure));
    Toast.error({ message: translate('errors.pageErrorCaption') });
    return false;
  }
}
