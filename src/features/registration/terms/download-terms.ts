import { httpConfigService } from '#/api/config/http-config-service';
import { currentLocale } from '#/api/platform-layer/argument';
import { termsApi } from '#/api/platform-layer/terms';
import { BRAND_PASCALCASE } from '#/constants/brand';
import { AppError } from '#/core/errors/app-error';
import { selectAppLang } from '#/core/localisation/selectors';
import { getLogger } from '#/core/logger/logger';
import { rememberPlace } from '#/core/navigation/root-navigation';
import { selectMiddlewareConfig } from '#/core/remote-config/selectors';
import { getState, getStore } from '#/core/store/store';
import { Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';
import { files } from '#/platform/files';
import { ConfirmationModal } from '#/ui/modals/ConfirmationModal';

const PDF = 'application/pdf';
const SUCCESS_DIALOG = 'TncSuccessNotification';

/** Fetches the market's terms and saves them where the player says. */
export async function downloadTerms(): Promise<void> {
  const name = `${BRAND_PASCALCASE}_TermsAndConditions_${selectAppLang(getState())}.pdf`;
  const file = `${files.cacheDirectory}${name}`;
  const isHere = rememberPlace();
  let type: string | undefined;
  try {
    type = await fetchTerms(file);
  } catch (failure) {
    getLogger().error(new AppError('Error during T&C PDF file download', 'TncDownloadError', failure));
    Toast.error({ message: translate('snackbar.error') });
    return;
  }
  if (type === PDF) {
    if (isHere()) return saveTerms(file, name);
    // The phone's own folder choice would cover what the player is doing by now.
    Toast.info({
      title: translate('registration.downloadTnc'),
      message: translate('generic.open'),
      onPress: () => saveTerms(file, name),
    });
    return;
  }
  getLogger().error(
    new AppError(`Downloaded T&C file is not PDF, downloadedFileType: ${type}`, 'TncDownloadError'),
  );
  Toast.error({ message: translate('errors.somethingWentWrong') });
}

/** Gives the type that the server names. */
async function fetchTerms(fileUri: string): Promise<string | undefined> {
  const state = getState();
  const { link } = await getStore()
    .dispatch(termsApi.endpoints.getTnc.initiate(currentLocale(), { subscribe: false }))
    .unwrap();
  if (!link) throw new Error('Invalid download URL');

  await files.remove(fileUri);
  const { Referer = '', 'User-Agent': userAgent = '' } = httpConfigService.baseHeaders;
  const result = await files
    .download({
      url: encodeURI(`${selectMiddlewareConfig(state)?.assetsOrigin ?? ''}${link}`),
      fileUri,
      headers: { Referer, 'User-Agent': userAgent },
    })
    .run();
  if (result?.status !== 200) throw new Error(`The download ended with ${result?.status}`);
  const type = Object.entries(result.headers).find(([header]) => header.toLowerCase() === 'content-type');
  return type?.[1].split(';')[0]?.trim();
}

async function saveTerms(file: string, name: string): Promise<void> {
  try {
    const copy = await files.saveCopy(file, { name, type: PDF });
    if (!copy) {
      getLogger().warn('Storage permission not granted to save T&C PDF file');
      return;
    }
    ConfirmationModal.show({
      name: SUCCESS_DIALOG,
      title: translate('generic.successful'),
      description: name,
      buttons: [
        { title: translate('generic.open'), onPress: () => openTerms(copy) },
        { title: translate('labels.close'), type: 'clear' },
      ],
    });
  } catch (failure) {
    getLogger().warn('Error during T&C PDF file saving', { failure });
    Toast.error({ message: translate('snackbar.error') });
  }
}

async function openTerms(copy: string): Promise<void> {
  await ConfirmationModal.hide(SUCCESS_DIALOG);
  try {
    await files.open(copy, PDF);
  } catch (failure) {
    getLogger().warn('Error during T&C PDF file opening', { failure });
  }
}
