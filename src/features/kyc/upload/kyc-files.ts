import { translate } from '#/core/translation/i18n';
import type { PickedFile } from '#/platform/picking';

/** Picked by the player and copied for the app; known by the place of its copy. */
export type KycDocumentFile = PickedFile;

export interface RefusedFile extends KycDocumentFile {
  rejectionMessage: string;
}

export const MAX_FILES = 3;
const DEFAULT_MAX_SIZE_IN_BYTES = 10 * 1024 * 1024;
const MAX_PDF_SIZE_IN_BYTES = 1024 * 1024;

const isPdf = (type = '') => ['application/pdf', 'com.adobe.pdf'].includes(type);
export const isImage = (type = '') => type.startsWith('image/');

/** Of a file that the phone tells too little about, the operator judges. */
export const isMaxSizeExceeded = (size?: number, type?: string) =>
  Boolean(size && type && size > (isPdf(type) ? MAX_PDF_SIZE_IN_BYTES : DEFAULT_MAX_SIZE_IN_BYTES));

export const getFormattedMaxSize = (type?: string) => (isPdf(type) ? '1MB' : '10MB');

/** Decides over what one visit to a picker has brought. A refused file takes no place from the next. */
export function sortPickedFiles(picked: readonly KycDocumentFile[], selected: readonly KycDocumentFile[]) {
  const names = selected.map(({ name }) => name);
  const accepted: KycDocumentFile[] = [];
  const refused: RefusedFile[] = [];
  for (const file of picked) {
    const { name: fileName = '', size, type } = file;
    const refuse = (rejectionMessage: string) => refused.push({ ...file, rejectionMessage });
    if (names.includes(file.name)) {
      refuse(translate('errors.fileDuplicate', { nameOfDuplicateFile: fileName }));
    } else if (isMaxSizeExceeded(size, type)) {
      refuse(translate('errors.fileTooLarge', { fileName, maxSize: getFormattedMaxSize(type) }));
    } else if (accepted.length >= MAX_FILES - selected.length) {
      refuse(translate('errors.tooManyFiles', { fileName, maxFiles: MAX_FILES }));
    } else {
      accepted.push(file);
    }
  }
  return { accepted, refused };
}

const UNITS = ['B', 'kB', 'MB', 'GB'];

/** In decimal units with three digits, such as "1.54 MB". */
export function formatBytes(bytes: number): string {
  const step = bytes < 1 ? 0 : Math.min(Math.floor(Math.log10(bytes) / 3), UNITS.length - 1);
  return `${Number((bytes / 1000 ** step).toPrecision(3))} ${UNITS[step]}`;
}
