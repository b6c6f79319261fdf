import { StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { translate } from '#/core/translation/i18n';
import { FileUpload } from '#/icons/pictures';
import { Button } from '#/ui/buttons/Button';
import { Touchable } from '#/ui/buttons/Touchable';
import { AppColors, alpha } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, DEFAULT_BORDER_WIDTH, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { ErrorContainer, FileContainer } from './FileContainer';
import type { KYCUpload } from './use-kyc-upload';

interface Props {
  form: KYCUpload;
  onBrowse: () => void;
  onSubmit: () => void;
}

export function VerificationDocumentUploadingComponent({ form, onBrowse, onSubmit }: Props) {
  const { selectedFiles, rejectedFiles, upload, isFileSelectionDisabled, removeFileHandler } = form;
  const isSending = upload?.progress !== undefined;
  return (
    <View style={styles.area}>
      {/* All of the box can be touched; to whoever hears or tabs through the screen it is the button alone. */}
      <Touchable
        testID="KYCUploading-browse"
        accessible={false}
        focusable={false}
        accessibilityRole={undefined}
        disabled={isFileSelectionDisabled}
        onPress={onBrowse}
        style={styles.box}
      >
        <SvgXml xml={FileUpload} width={scale(56)} height={scale(56)} />
        <Text style={styles.hint}>{translate('verification.fileTypeAndSize')}</Text>
        <Button
          size="sm"
          title={translate('verification.browseFiles')}
          disabled={isFileSelectionDisabled}
          onPress={onBrowse}
        />
      </Touchable>

      {rejectedFiles.map((file) => (
        <ErrorContainer
          key={file.uri}
          message={file.rejectionMessage}
          onRemove={() => removeFileHandler(file)}
        />
      ))}
      {isSending ? (
        <FileContainer
          name={translate('verification.uploadingFiles', { numberOfFiles: selectedFiles.length })}
          size={selectedFiles.reduce((sum, { size = 0 }) => sum + size, 0)}
          progress={upload.progress}
        />
      ) : (
        selectedFiles.map((file) => (
          <FileContainer
            key={file.uri}
            name={file.name ?? ''}
            size={file.size ?? 0}
            onRemove={upload ? undefined : () => removeFileHandler(file)}
          />
        ))
      )}

      <Button
        title={translate('verification.submit')}
        disabled={form.isSubmitButtonDisabled}
        loading={upload !== undefined}
        onPress={onSubmit}
      />
      {upload && (
        <Button
          type="outline"
          color="secondary"
          title={translate('labels.cancel')}
          onPress={form.cancelUploadHandler}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { gap: scale(12) },
  box: {
    alignItems: 'center',
    gap: scale(12),
    padding: scale(20),
    borderWidth: DEFAULT_BORDER_WIDTH,
    borderStyle: 'dashed',
    borderColor: alpha(AppColors.black, 0.3),
    borderRadius: DEFAULT_BORDER_RADIUS,
  },
  hint: { fontSize: scale(13), textAlign: 'center', color: AppColors.darkGray },
});
