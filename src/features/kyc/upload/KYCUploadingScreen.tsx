import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useKycVerification } from '#/api/player/use-verification';
import { KYC_STATUS } from '#/constants/bonuses';
import type { AccountRoutes, ScreenProps } from '#/core/navigation/routes';
import { translate } from '#/core/translation/i18n';
import { RenderHTML } from '#/ui/html/RenderHTML';
import { ConfirmationModal } from '#/ui/modals/ConfirmationModal';
import { ExitPromptContent } from '#/ui/modals/ExitPromptContent';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { useLeaveQuestion } from '#/ui/steps/use-held-leave';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { Verification } from '../overview/VerificationScreen';
import { findCategory, type KYCMethod } from '../vocabulary';
import { KYCActionSheet } from './KYCActionSheet';
import { PaymentSections } from './PaymentSections';
import { SubmittedVerificationScreen } from './SubmittedVerificationScreen';
import { useKYCUpload } from './use-kyc-upload';
import { VerificationDocumentUploadingComponent } from './VerificationDocumentUploading';

/** Documents of one kind: sending them, or seeing where those stand that were sent. */
export function KYCUploadingScreen({ route }: ScreenProps<AccountRoutes['KYCUploadingModal']>) {
  const category = findCategory(route.params?.method);
  const method = category && (route.params.method as KYCMethod);
  const { currentData: details } = useKycVerification({ refetch: false });
  const { verificationStatus: status, comment } = (category && details?.[category.detailsField]) ?? {};

  const form = useKYCUpload(method);
  const [isRetry, setIsRetry] = useState(false);
  const [isPicking, setIsPicking] = useState(false);
  const hasFiles = form.selectedFiles.length > 0;
  useLeaveQuestion(hasFiles, askBeforeLeaving);
  // Once they have arrived there is nothing left to ask.
  useEffect(() => {
    if (!hasFiles) ConfirmationModal.hide(LEAVE_QUESTION);
  }, [hasFiles]);

  const submit = async () => {
    if (await form.handleUpload()) setIsRetry(false);
  };
  const isOpen =
    status === KYC_STATUS.REQUESTED ||
    (status === KYC_STATUS.FAILED && isRetry) ||
    // What the back office says meanwhile waits until the upload has ended.
    form.upload !== undefined;

  return (
    <ModalLayout testID="KYCUploadingScreen-root">
      {!category || !status ? (
        // Still on its way, or of a kind that nobody has asked for.
        <ScrollView contentContainerStyle={styles.content}>
          <Verification />
        </ScrollView>
      ) : isOpen ? (
        <ScrollView contentContainerStyle={styles.content}>
          <RenderHTML html={translate(category.introductionKey)} />
          {method === 'paymentInstrument' && <PaymentSections />}
          <VerificationDocumentUploadingComponent
            form={form}
            onBrowse={() => setIsPicking(true)}
            onSubmit={submit}
          />
        </ScrollView>
      ) : (
        <SubmittedVerificationScreen
          status={status}
          comment={comment}
          clearFiles={form.clearFiles}
          onRetry={() => setIsRetry(true)}
        />
      )}
      {isPicking && (
        <KYCActionSheet
          remainingSlots={form.remainingSlots}
          onFilesSelected={form.handleFileSelection}
          onClose={() => setIsPicking(false)}
        />
      )}
    </ModalLayout>
  );
}

const LEAVE_QUESTION = 'KycCancelConfirmation';

/** Nobody loses what they have picked by a slip. An upload that runs ends with the screen. */
const askBeforeLeaving = (leave: () => void) =>
  ConfirmationModal.show({
    name: LEAVE_QUESTION,
    headerContent: (
      <ExitPromptContent
        title={translate('verification.areYouSureModalTitle')}
        text={translate('verification.modalHelp')}
      />
    ),
    buttonsDirection: 'row',
    buttons: [{ title: translate('labels.quit'), onPress: leave }, { title: translate('labels.cancel') }],
  });

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    gap: scale(16),
    paddingHorizontal: DEFAULT_HORIZONTAL_PADDING,
    paddingVertical: scale(20),
  },
});
