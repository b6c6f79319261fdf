import { geoAndOcrApi } from '#/api/client/endpoints';
import { rememberLogin } from '#/api/pipeline/login';
import { addUserTags } from '#/api/player/add-user-tags';
import { OCR_STATUS } from '#/constants/app';
import { OCR_CHECK_TAGS } from '#/constants/bonuses';
import { lookup } from '#/constants/table';
import type { TranslationKey } from '#/constants/translation-keys';
import { getStore } from '#/core/store/store';
import { Toast, type ToastType } from '#/core/toast';
import { translate } from '#/core/translation/i18n';
import { sleep } from '#/core/utils/timing';

const PAUSE = 4000;
const MAX_ATTEMPTS = 20;

interface Outcome {
  tags: readonly string[];
  type: ToastType;
  title: TranslationKey;
}

const failed: Outcome = {
  tags: [OCR_CHECK_TAGS.ONTARIO_CHECK_FAIL],
  type: 'ERROR',
  title: 'verification.messageFailed',
};

const OUTCOMES: Record<string, Outcome> = {
  [OCR_STATUS.APPROVED]: {
    tags: [OCR_CHECK_TAGS.ONTARIO_CHECK_PASS, OCR_CHECK_TAGS.ONTARIO_OCR_VERIFIED],
    type: 'SUCCESS',
    title: 'verification.reviewedMessage',
  },
  [OCR_STATUS.NEED_REVIEW]: {
    tags: [OCR_CHECK_TAGS.ONTARIO_CHECK_PENDING],
    type: 'INFO',
    title: 'verification.initMessage',
  },
  [OCR_STATUS.REJECTED]: failed,
  [OCR_STATUS.DECLINED]: failed,
};

/** Waits for the verdict on the document, tells the player and keeps it with the account. */
export async function checkDocument(signedResult: string): Promise<string> {
  const status = await waitForVerdict(signedResult);
  const outcome = lookup(OUTCOMES, status);
  if (!outcome) throw new Error('ocrDataCheck error, unknown status');
  Toast.show({ type: outcome.type, title: translate(outcome.title) });
  if (!(await addUserTags(outcome.tags))) throw new Error('ocrDataCheck error, failed to add user tags');
  return status;
}

/** The reading of a document takes the service some time. */
async function waitForVerdict(token: string): Promise<string> {
  if (!token) throw new Error('ocrDataCheck error, missing ocrJwt');
  const { verifyOcrData, getOcrDataResults } = geoAndOcrApi.endpoints;
  const { dispatch } = getStore();
  const isSameLogin = rememberLogin();

  for (let attempt = 0; attempt < MAX_ATTEMPTS; attempt += 1) {
    const check = await dispatch(verifyOcrData.initiate({ token }, { track: false })).unwrap();
    const { data } = await dispatch(
      getOcrDataResults.initiate({ id: check?.id ?? '' }, { subscribe: false, forceRefetch: true }),
    ).unwrap();
    const status = data?.results?.status;
    if (status && status !== OCR_STATUS.PROCESSING && isSameLogin()) return status;
    await sleep(PAUSE);
    if (!isSameLogin()) throw new Error('ocrDataCheck error, the player has left');
  }
  throw new Error('ocrDataCheck error, max attempts reached');
}
