import BottomSheet, { BottomSheetView } from '@gorhom/bottom-sheet';
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { translate } from '#/core/translation/i18n';
import { sleep } from '#/core/utils/timing';
import { onBackButton } from '#/platform/back-button';
import { type PickedFile, pickPdfs, pickPhotos, takePhoto } from '#/platform/picking';
import { Button } from '#/ui/buttons/Button';
import { obtainCamera } from '#/ui/camera/request-camera-permission';
import { SheetBackdrop } from '#/ui/modals/SheetBackdrop';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';

/** The sheet is gone before the phone's own screen comes. */
const CLOSING_TIME = 250;

interface Props {
  remainingSlots: number;
  /** What one visit to a picker has brought. */
  onFilesSelected: (files: PickedFile[]) => void;
  onClose: () => void;
}

/** Where documents come from. */
export function KYCActionSheet({ remainingSlots, onFilesSelected, onClose }: Props) {
  const sheet = useRef<BottomSheet>(null);
  const insets = useSafeAreaInsets();
  const close = () => sheet.current?.close();
  useEffect(
    () =>
      onBackButton(() => {
        sheet.current?.close();
        return true;
      }),
    [],
  );

  const pick = (open: () => Promise<PickedFile[]>) => async () => {
    close();
    await sleep(CLOSING_TIME);
    try {
      const files = await open();
      if (files.length) onFilesSelected(files);
    } catch (error) {
      getLogger().error(new AppError('Could not pick a document', 'PickerError', { error }));
    }
  };
  const takePicture = async () => ((await obtainCamera()) ? takePhoto() : []);

  return (
    <BottomSheet
      ref={sheet}
      accessible={false}
      enablePanDownToClose
      topInset={insets.top}
      backdropComponent={SheetBackdrop}
      onClose={onClose}
    >
      <BottomSheetView
        testID="KYCActionSheet"
        style={[styles.content, { paddingBottom: insets.bottom + scale(16) }]}
      >
        <Button title={translate('generic.uploadPicture')} onPress={pick(() => pickPhotos(remainingSlots))} />
        <Button title={translate('generic.takePicture')} onPress={pick(takePicture)} />
        <Button title={translate('generic.uploadFile')} onPress={pick(() => pickPdfs(remainingSlots))} />
        <Button type="clear" color="secondary" title={translate('labels.cancel')} onPress={close} />
      </BottomSheetView>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { gap: scale(10), paddingTop: scale(8), paddingHorizontal: DEFAULT_HORIZONTAL_PADDING },
});
