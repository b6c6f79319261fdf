import { DOCUMENT_KINDS, type DocumentKind } from './account';
import { type PlayerHandler, Refusal, textOf } from './answers';

/** Nothing is really sent: this code is the right one for every channel. */
export const VERIFICATION_CODE = '1234';

const WIRE_NAMES: Record<DocumentKind, string> = {
  identity: 'identityVerificationDetails',
  address: 'addressVerificationDetails',
  paymentInstrument: 'paymentInstruementVerificationDetails',
  sourceOfIncome: 'sourceOfIncomeVerificationDetails',
};

export const verificationHandlers: Record<string, PlayerHandler> = {
  'ecr/cvs/verificationStatus': ({ channels }, { channel }) => ({
    channelVerificationStatus: channels[textOf(channel)] ?? 'NOT_INTIATED',
  }),
  'ecr/cvs/sendChannelVerificationCode': ({ channels }, { channel }) => {
    channels[textOf(channel)] = 'INITIATED';
  },
  'ecr/cvs/verifyChannel': ({ channels }, { channel, verificationCode }) => {
    if (!channels[textOf(channel)]) throw new Refusal(40020, 'VERIFICATION_NOT_INITIATED');
    if (verificationCode !== VERIFICATION_CODE) throw new Refusal(40019, 'INVALID_VERIFICATION_CODE');
    channels[textOf(channel)] = 'SUCCESS';
    return { channelVerificationStatus: 'SUCCESS' };
  },

  'ecr/ups/getUserKYCVerificationDetails': ({ documents }) =>
    Object.fromEntries(DOCUMENT_KINDS.map((kind) => [WIRE_NAMES[kind], documents[kind]])),
  'ecr/ups/uploadKYCVerificationDocuments': ({ documents }, { kycVerificationData }) => {
    const uploads = (kycVerificationData ?? []) as { uploadKycTypes: string[] }[];
    const kinds = DOCUMENT_KINDS.filter((kind) =>
      uploads.some(({ uploadKycTypes }) => uploadKycTypes.includes(kind)),
    );
    if (!kinds.length) throw new Refusal(100164, 'INVALID_REQUEST');
    for (const kind of kinds) documents[kind] = { verificationStatus: 'vrfn_init' };
  },
};
