import { useEffect } from 'react';
import { getLogger } from '#/core/logger/logger';
import { afterNavigation } from '#/core/navigation/root-navigation';
import type { ScreenProps } from '#/core/navigation/routes';
import { Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';
import { files } from '#/platform/files';
import { Loader } from '#/ui/loader/Loader';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { closeModal } from '#/ui/outside-pages/use-guarded-leave';
import { isOwnDocument } from './own-document';

/** A document that lies on the phone, shown by the phone's own viewer: Android's web views know no PDF. */
export function PDFReaderScreen({ route }: ScreenProps<{ localUri: string }>) {
  const localUri = String(route.params?.localUri ?? '');
  useEffect(() => {
    handOver(localUri);
  }, [localUri]);
  return (
    <ModalLayout testID="PDFReaderScreen-root">
      <Loader />
    </ModalLayout>
  );
}

/** A link can fill in the address, so what is no document of the app's is left unopened. */
async function handOver(document: string): Promise<void> {
  const close = () => afterNavigation(() => closeModal('PDFReaderModal'));
  try {
    if (!isOwnDocument(document)) throw new Error('No document of the app');
    await files.open(document, 'application/pdf');
    await close();
  } catch (failure) {
    getLogger().warn('[PDFReader] Could not open a document', { failure });
    await close();
    Toast.error({ message: translate('errors.somethingWentWrong') });
  }
}
