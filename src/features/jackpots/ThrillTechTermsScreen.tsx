import { ScrollView, StyleSheet, View } from 'react-native';
import { useSeoPage } from '#/core/static-config/hooks';
import type { StaticContentElement } from '#/core/static-config/types';
import { RenderHTML } from '#/ui/html/RenderHTML';
import { Loader } from '#/ui/loader/Loader';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { Divider } from '#/ui/theme/Divider';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { useJackpotsNeeded } from './needs';
import { OptInModalDisplayCTA } from './OptInModalDisplayCTA';
import { ThrillTechOptInCTAVariant } from './vocabulary';

const heading = { marginTop: scale(22) };
const tagsStyles = { h2: heading, h3: heading, h4: heading, h5: heading };

/** How the jackpot works, and the way to join it. */
export function ThrillTechTermsScreen() {
  const { data, isFetching } = useSeoPage('jackpots-faq-tnc');
  useJackpotsNeeded();
  if (isFetching) {
    return (
      <ModalLayout>
        <Loader />
      </ModalLayout>
    );
  }
  return (
    <ModalLayout testID="ThrillTechTerms">
      <ScrollView contentContainerStyle={styles.content}>
        {data && <RenderHTML html={toHtml(data)} tagsStyles={tagsStyles} />}
      </ScrollView>
      <Divider />
      <View style={styles.button}>
        <OptInModalDisplayCTA variant={ThrillTechOptInCTAVariant.TNC} />
      </View>
    </ModalLayout>
  );
}

const TEXT_TAGS = ['h1', 'h2', 'h3', 'h4', 'h5', 'p', 'span'];

/** The texts of a page in their order. */
function toHtml({ type, props = {} }: StaticContentElement): string {
  const children = Array.isArray(props.children) ? (props.children as StaticContentElement[]) : [];
  const text = TEXT_TAGS.includes(type) ? String(props.text ?? '') : '';
  const isMarkedUp = !text || text.startsWith('<');
  return (isMarkedUp ? text : `<${type}>${text}</${type}>`) + children.map(toHtml).join('');
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: DEFAULT_HORIZONTAL_PADDING, paddingVertical: scale(22) },
  button: { paddingVertical: scale(15) },
});
