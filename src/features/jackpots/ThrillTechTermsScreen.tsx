import { ScrollView, StyleSheet, View } from 'react-native';
import { useSeoPage } from '#/core/static-config/hooks';
import { SeoContentParser } from '#/features/content/entry';
import { Loader } from '#/ui/loader/Loader';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { Divider } from '#/ui/theme/Divider';
import { scale } from '#/ui/theme/sizes';
import { useJackpotsNeeded } from './needs';
import { OptInModalDisplayCTA } from './OptInModalDisplayCTA';
import { ThrillTechOptInCTAVariant } from './vocabulary';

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
      <ScrollView style={styles.page} contentContainerStyle={styles.pageEnd}>
        <SeoContentParser content={data} componentProps={paragraphs} />
      </ScrollView>
      <Divider />
      <View style={styles.button}>
        <OptInModalDisplayCTA variant={ThrillTechOptInCTAVariant.TNC} />
      </View>
    </ModalLayout>
  );
}

const heading = { marginTop: scale(22) };
const paragraphs = { Paragraph: { tagsStyles: { h2: heading, h3: heading, h4: heading, h5: heading } } };

const styles = StyleSheet.create({
  page: { marginVertical: scale(22) },
  pageEnd: { paddingBottom: scale(22) },
  button: { paddingVertical: scale(15) },
});
