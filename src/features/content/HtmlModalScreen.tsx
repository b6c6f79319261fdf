import { ScrollView, StyleSheet } from 'react-native';
import { RenderHTML } from '#/ui/html/RenderHTML';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';

/** A text that the caller brings, such as the terms of one offer. */
export const HtmlModalScreen = ({ route }: { route: { params?: { html?: string } } }) => (
  <ModalLayout testID="HtmlModalScreen-root">
    <ScrollView contentContainerStyle={styles.content}>
      <RenderHTML html={route.params?.html} />
    </ScrollView>
  </ModalLayout>
);

const styles = StyleSheet.create({
  content: {
    paddingHorizontal: DEFAULT_HORIZONTAL_PADDING,
    paddingTop: scale(20),
    paddingBottom: scale(35),
  },
});
