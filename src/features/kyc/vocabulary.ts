import type { KycVerificationDetails } from '#/api/back-office/verification';
import { KYC_STATUS, type KycStatus } from '#/constants/bonuses';
import { lookup, mirror, type ValueOf } from '#/constants/table';
import type { TranslationKey } from '#/constants/translation-keys';

/** The kinds of document that the back office may want. */
export const KYCMethod = mirror('identity', 'paymentInstrument', 'sourceOfIncome', 'address');
export type KYCMethod = ValueOf<typeof KYCMethod>;

/** What every document of a kind is sent as. */
export const KYC_DOCUMENT_TYPES = {
  identity: 'nationalid',
  paymentInstrument: 'cc',
  sourceOfIncome: 'companyProfits',
  address: 'utilitybill',
} as const satisfies Record<KYCMethod, string>;

interface Category {
  titleKey: TranslationKey;
  introductionKey: TranslationKey;
  icon: string;
  detailsField: keyof KycVerificationDetails;
}

/** In the order in which the player sees them. */
export const KYC_CATEGORIES = {
  sourceOfIncome: {
    titleKey: 'verification.sourceOfIncome',
    introductionKey: 'verification.sourceOfIncomeMessage',
    icon: 'Document',
    detailsField: 'sourceOfIncomeVerificationDetails',
  },
  paymentInstrument: {
    titleKey: 'verification.payment',
    introductionKey: 'verification.paymentMessage',
    icon: 'Card',
    detailsField: 'paymentInstruementVerificationDetails',
  },
  address: {
    titleKey: 'verification.address',
    introductionKey: 'verification.addressMessage',
    icon: 'Document',
    detailsField: 'addressVerificationDetails',
  },
  identity: {
    titleKey: 'verification.identity',
    introductionKey: 'verification.provideDocuments',
    icon: 'Identity-Card',
    detailsField: 'identityVerificationDetails',
  },
} as const satisfies Record<KYCMethod, Category>;

/** A link may name a kind that there is not. */
export const findCategory = (method: string | undefined): Category | undefined =>
  lookup(KYC_CATEGORIES, method);

export const StatusTranslationKeyMap = {
  [KYC_STATUS.NEW]: 'verification.new',
  [KYC_STATUS.REQUESTED]: 'verification.requested',
  [KYC_STATUS.PENDING]: 'verification.pending',
  [KYC_STATUS.VERIFIED]: 'verification.verified',
  [KYC_STATUS.FAILED]: 'verification.failed',
  [KYC_STATUS.EXPIRED]: 'verification.expired',
} as const satisfies Record<KycStatus, string>;

/** Why a document was refused, by the back office's own words. */
const REJECTION_REASONS = {
  'Incorrect document type': 'verification.incorrectDocumentType',
  'Insufficient quality of the picture': 'verification.inufficientQualityOfThePicture',
  'Missing information/details': 'verification.missingDetails',
  'Incomplete details': 'verification.incompleteDetails',
  'All four corners of the document are not visible': 'verification.cornersNotVisible',
  'The document is too old': 'verification.documentTooOld',
  'The document is expired': 'verification.documentExpired',
  'Credit Card not signed': 'verification.creditCardNotSigned',
  'Credit Card holder': 'verification.creditCardHolder',
  'Credit Card number not visible/incomplete': 'verification.creditCardNumber',
  'The account ownership not visible': 'verification.accountOwnership',
  'The account number/details not visible': 'verification.accountNumber',
  'Scanned document': 'verification.scannedDocument',
} as const satisfies Record<string, TranslationKey>;

interface StatusMessage {
  title?: TranslationKey;
  description?: TranslationKey;
}

/** What the player reads about documents that they have sent. */
export function getStatusMessage(status: KycStatus, comment?: string): StatusMessage {
  switch (status) {
    case KYC_STATUS.PENDING:
      return { title: 'verification.initMessage', description: 'verification.reviewedMessageConfirmation' };
    case KYC_STATUS.VERIFIED:
      return { title: 'verification.reviewedMessage' };
    case KYC_STATUS.FAILED:
      return {
        title: 'verification.messageFailed',
        description: lookup(REJECTION_REASONS, comment) ?? 'verification.messageFailedDescription',
      };
    default:
      return {};
  }
}
