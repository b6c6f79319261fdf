import { ScrollView, StyleSheet } from 'react-native';
import { useTnc } from '#/api/platform-layer/use-terms';
import { EventUiModalLabel } from '#/constants/tracking';
import { translate } from '#/core/translation/i18n';
import { ErrorScreen } from '#/ui/errors/ErrorScreen';
import { RenderHTML } from '#/ui/html/RenderHTML';
import { Loader } from '#/ui/loader/Loader';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';

/** The current terms, for anybody to read. */
export function TncScreen() {
  const { currentData: terms, isFetching, isError, refetch } = useTnc();
  return (
    <ModalLayout testID="TncScreen-root" trackID={EventUiModalLabel.TermsAndConditions}>
      {isFetching ? (
        <Loader />
      ) : isError ? (
        <ErrorScreen buttonMessage={translate('generic.tryAgain')} buttonAction={refetch} />
      ) : (
        <ScrollView contentContainerStyle={styles.content}>
          <RenderHTML html={terms?.content} />
        </ScrollView>
      )}
    </ModalLayout>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: DEFAULT_HORIZONTAL_PADDING, paddingVertical: scale(22) },
});
