import { KYC_STATUS } from '../../src/constants/bonuses';
import { FILE_UPLOAD_CORRUPTED, FILE_UPLOAD_INVALID_REQUEST } from '../../src/constants/errors';
import type { Player } from '../world/players';
import type { World } from '../world/world';
import { DOCUMENT_KINDS, type DocumentKind } from './account';
import { type PlayerHandler, Refusal } from './answers';

const WIRE_NAMES: Record<DocumentKind, string> = {
  identity: 'identityVerificationDetails',
  address: 'addressVerificationDetails',
  paymentInstrument: 'paymentInstruementVerificationDetails',
  sourceOfIncome: 'sourceOfIncomeVerificationDetails',
};

const FILE_TYPES: Record<DocumentKind, string> = {
  identity: 'nationalid',
  address: 'utilitybill',
  paymentInstrument: 'cc',
  sourceOfIncome: 'companyProfits',
};

const MEGABYTE = 1024 * 1024;
const MOST_FILES = 3;

/** What may be sent: how large, and how such a file begins. */
const FORMATS: Partial<Record<string, { limit: number; start: string }>> = {
  'image/jpeg': { limit: 10 * MEGABYTE, start: '\xff\xd8\xff' },
  'image/png': { limit: 10 * MEGABYTE, start: '\x89PNG' },
  'application/pdf': { limit: MEGABYTE, start: '%PDF' },
};

interface Upload {
  documentType?: { fileType: string; fileData: string; documentID: number }[];
  kycVerificationData?: { profileId: string; uploadKycTypes: string[]; documentID: number }[];
}

export const documentHandlers: Record<string, PlayerHandler> = {
  'ecr/ups/getUserKYCVerificationDetails': ({ documents }) =>
    Object.fromEntries(DOCUMENT_KINDS.map((kind) => [WIRE_NAMES[kind], documents[kind]])),

  'ecr/ups/uploadKYCVerificationDocuments': (player, body, world) => {
    const { documentType = [], kycVerificationData = [] } = body as Upload;
    if (!documentType.length || documentType.length > MOST_FILES) throw invalid();
    const papers = documentType.map(({ fileType, fileData, documentID }) => {
      const about = kycVerificationData.find((one) => one.documentID === documentID);
      const kind = DOCUMENT_KINDS.find((one) => about?.uploadKycTypes.includes(one));
      if (!kind || about?.profileId !== player.id || fileType !== FILE_TYPES[kind]) throw invalid();
      return { kind, ...readFile(fileData) };
    });
    player.papers.push(...papers);
    for (const { kind } of papers) player.documents[kind] = { verificationStatus: KYC_STATUS.PENDING };
    world.events.emit('notice', player, 'documents');
    return undefined;
  },
};

const invalid = () => new Refusal(FILE_UPLOAD_INVALID_REQUEST, 'INVALID_REQUEST');

function readFile(dataUri: string) {
  const [, type = '', base64 = ''] = /^data:([^;,]*);base64,(.*)$/s.exec(dataUri) ?? [];
  const format = FORMATS[type];
  const content = Buffer.from(base64, 'base64');
  if (!format || content.length > format.limit) throw invalid();
  if (!content.toString('latin1').startsWith(format.start)) {
    throw new Refusal(FILE_UPLOAD_CORRUPTED, 'FILE_CORRUPTED');
  }
  return { type, content };
}

/** Somebody at the operator has looked at them, and the player's phone hears of it. With a comment they are refused. */
export function reviewDocuments(world: World, player: Player, kind: DocumentKind, comment?: string): void {
  const verificationStatus = comment ? KYC_STATUS.FAILED : KYC_STATUS.VERIFIED;
  player.documents[kind] = { verificationStatus, comment };
  world.events.emit('notice', player, 'documents');
}
