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
      <ScrollView>
        <SeoContentParser content={data} />
      </ScrollView>
      <Divider />
      <View style={styles.button}>
        <OptInModalDisplayCTA variant={ThrillTechOptInCTAVariant.TNC} />
      </View>
    </ModalLayout>
  );
}

const styles = StyleSheet.create({
  button: { paddingVertical: scale(15) },
});
