import { useEffect, useEffectEvent, useRef } from 'react';
import { useSaveDocumentNumberMutation } from '#/api/back-office/profile';
import { rememberLogin } from '#/api/pipeline/login';
import { useSaveKycCheckDetails } from '#/api/platform-layer/use-player-data';
import { OCR_STATUS } from '#/constants/app';
import { lookup } from '#/constants/table';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';
import { refreshSteps } from '../flow';
import { checkDocument } from './check-document';

/** What the page has read from the document. */
export interface OcrData {
  id?: string;
  /** The result as the service signs it, for the operator to verify. */
  signed: string;
  data?: { attributes?: { documentNumbers?: string[]; documentType?: string } };
}

/** The back office's names of the documents. */
const PS_DOCUMENT_TYPES = { passport: 'Passport', 'driving-licence': 'ID', 'id-card': 'ID' } as const;

const fail = (message: string, cause?: unknown) =>
  getLogger().error(new AppError(message, 'OCRError', cause));

/** The steps still to do are found out again when the page is closed, because that may take this one away. */
export function useDocumentCheck() {
  const [saveNumber] = useSaveDocumentNumberMutation();
  const [saveCheck] = useSaveKycCheckDetails();
  const isChecking = useRef(false);
  const isOpen = useRef(true);
  const isStale = useRef(false);

  const refreshWhenClosed = () => {
    if (isOpen.current || !isStale.current) return;
    isStale.current = false;
    refreshSteps();
  };
  const refreshAtEnd = useEffectEvent(refreshWhenClosed);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
      refreshAtEnd();
    };
  }, []);

  const keep = async ({ id, data }: OcrData) => {
    saveCheck(id).catch((failure) => fail('Failed to save KYC check details', failure));
    const { documentNumbers, documentType } = data?.attributes ?? {};
    const { error } = await saveNumber({
      nationalId: documentNumbers?.find(Boolean),
      nationalIdDocType: lookup(PS_DOCUMENT_TYPES, documentType) ?? null,
    });
    if (error) fail('updateUserProfile error', error);
  };

  /** Returns what went wrong, in the words that the page knows. */
  const judge = async (ocrData: OcrData): Promise<string | undefined> => {
    const status = await checkDocument(ocrData.signed);
    isStale.current = true;
    if (status === OCR_STATUS.DECLINED) return 'OCR checking error';
    await keep(ocrData);
    return undefined;
  };

  return {
    /** Until then the page's further questions stay without an answer. */
    isRunning: () => isChecking.current,
    async check(ocrData: OcrData | undefined): Promise<string | undefined> {
      if (!ocrData) {
        fail('OCR check onDone error, ocrData is missing');
        return 'ocrData is missing';
      }
      isChecking.current = true;
      const isSameLogin = rememberLogin();
      const fault = await judge(ocrData).catch((failure) => {
        fail('OCR data check error', failure);
        if (isSameLogin()) Toast.error({ title: translate('errors.unexpectedError') });
        return 'OCR checking error';
      });
      isChecking.current = false;
      refreshWhenClosed();
      return fault;
    },
    close() {
      isStale.current = false;
      refreshSteps();
    },
  };
}
