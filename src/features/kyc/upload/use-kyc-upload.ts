import axios, { type CancelTokenSource } from 'axios';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { sleep } from '#/core/utils/timing';
import type { KYCMethod } from '../vocabulary';
import { type KycDocumentFile, MAX_FILES, type RefusedFile, sortPickedFiles } from './kyc-files';
import { discardCopies } from './prepare-documents';
import { uploadDocuments } from './upload-documents';

/** Lets the player see how an upload has ended before the form is free again. */
const RESET_DELAY = 300;

interface Upload {
  cancelSource: CancelTokenSource;
  /** In whole percent; nothing while the files are being prepared. */
  progress?: number;
}

interface Lists {
  selected: readonly KycDocumentFile[];
  refused: readonly RefusedFile[];
}

const noFiles: Lists = { selected: [], refused: [] };

/** What the player has picked for one kind of document, and its way to the back office. */
export function useKYCUpload(method: KYCMethod | undefined) {
  const [{ selected, refused }, setLists] = useState(noFiles);
  const [upload, setUpload] = useState<Upload>();
  const isClosed = useRef(false);

  /** Each attempt speaks for itself only: a cancelled one may end after the next has begun. */
  const change = (cancelSource: CancelTokenSource, next: Upload | undefined) =>
    setUpload((running) => (running?.cancelSource === cancelSource ? next : running));
  const end = async (cancelSource: CancelTokenSource) => {
    await sleep(RESET_DELAY);
    change(cancelSource, undefined);
  };

  const cancelUploadHandler = () => {
    if (!upload) return;
    upload.cancelSource.cancel('cancelled by user');
    end(upload.cancelSource);
  };
  const clearFiles = () => {
    discardCopies([...selected, ...refused]);
    setLists(noFiles);
  };

  const close = useEffectEvent(() => {
    upload?.cancelSource.cancel('screen closed');
    discardCopies([...selected, ...refused]);
  });
  useEffect(() => {
    isClosed.current = false;
    return () => {
      isClosed.current = true;
      close();
    };
  }, []);

  return {
    selectedFiles: selected,
    rejectedFiles: refused,
    upload,
    isSubmitButtonDisabled: selected.length === 0 || refused.length > 0,
    isFileSelectionDisabled: selected.length >= MAX_FILES || upload !== undefined,
    remainingSlots: MAX_FILES - selected.length,
    cancelUploadHandler,
    clearFiles,

    handleFileSelection(picked: readonly KycDocumentFile[]) {
      if (isClosed.current) {
        discardCopies(picked);
        return;
      }
      setLists((lists) => {
        const sorted = sortPickedFiles(picked, lists.selected);
        return {
          selected: [...lists.selected, ...sorted.accepted],
          refused: [...lists.refused, ...sorted.refused],
        };
      });
    },
    removeFileHandler({ uri }: KycDocumentFile) {
      discardCopies([{ uri }]);
      const isOther = (file: KycDocumentFile) => file.uri !== uri;
      setLists((lists) => ({
        selected: lists.selected.filter(isOther),
        refused: lists.refused.filter(isOther),
      }));
    },
    /** True when the back office has taken the documents. */
    async handleUpload(): Promise<boolean> {
      if (upload || !method) return false;
      const cancelSource = axios.CancelToken.source();
      setUpload({ cancelSource });
      const isTaken = await uploadDocuments({
        selected,
        method,
        cancelToken: cancelSource.token,
        onProgress: (progress) => change(cancelSource, { cancelSource, progress }),
      });
      await end(cancelSource);
      return isTaken;
    },
  };
}

export type KYCUpload = ReturnType<typeof useKYCUpload>;
