import type { KycUploadPayload } from '#/api/back-office/verification';
import { DEFAULT_MEGA_BYTE } from '#/constants/app';
import { KYC_STATUS } from '#/constants/bonuses';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { files } from '#/platform/files';
import { shrinkPicture } from '#/platform/pictures';
import { KYC_DOCUMENT_TYPES, type KYCMethod } from '../vocabulary';
import { isImage, type KycDocumentFile } from './kyc-files';

/** For large pictures; what is on a document can be read all the same. */
const SMALLER = { quality: 0.8, maxWidth: 1920 };

type Documents = Pick<KycUploadPayload, 'documentType' | 'kycVerificationData'>;

/** The contents as the back office takes them. Fails when any of them cannot be read. */
export async function prepareDocuments(
  selected: readonly KycDocumentFile[],
  method: KYCMethod,
  playerId: string,
): Promise<Documents> {
  const contents = await Promise.all(selected.map(readAsDataUri));
  return {
    documentType: contents.map((fileData, index) => ({
      fileType: KYC_DOCUMENT_TYPES[method],
      filePart: `PART-${index + 1}`,
      fileData,
      documentID: index + 1,
    })),
    kycVerificationData: contents.map((_, index) => ({
      profileId: playerId,
      uploadKycTypes: [method],
      uploadVerificationSatus: KYC_STATUS.VERIFIED,
      documentID: index + 1,
    })),
  };
}

async function readAsDataUri({ uri, size = 0, type = '' }: KycDocumentFile): Promise<string> {
  const smaller = size > DEFAULT_MEGA_BYTE && isImage(type) ? await compressImage(uri) : undefined;
  try {
    const content = await files.readBase64(smaller ?? uri);
    if (!content) throw new Error('The file is empty');
    return `data:${smaller ? 'image/jpeg' : type};base64,${content}`;
  } finally {
    if (smaller) discardCopies([{ uri: smaller }]);
  }
}

/** Nothing when the phone cannot read the picture: then it is sent as it is. */
async function compressImage(uri: string): Promise<string | undefined> {
  try {
    return await shrinkPicture(uri, SMALLER);
  } catch (error) {
    getLogger().error(new AppError('Error while compressing image', 'compressImage', { error }));
    return undefined;
  }
}

/** Nothing of a player's papers stays on the phone beside the originals. */
export function discardCopies(copies: readonly Pick<KycDocumentFile, 'uri'>[]): void {
  for (const { uri } of copies) {
    files.remove(uri).catch((error) => {
      getLogger().error(new AppError('Could not delete the copy of a document', 'FileError', { error }));
    });
  }
}
