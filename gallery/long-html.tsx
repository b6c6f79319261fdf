import { ScrollView, StyleSheet } from 'react-native';
import { RenderHTML } from '#/ui/html/RenderHTML';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_HORIZONTAL_PADDING } from '#/ui/theme/sizes';

export const title = 'HTML of 200 paragraphs';
export const group = 'For measuring';
export const caption = 'Longer than any page of the app; the benchmark times how it appears';

const paragraph = (_: unknown, position: number) => `<p><strong>${position + 1}.</strong> You may withdraw
  <em>at any time</em>; what you have won stays yours. See <a href="/faq">how long it takes</a>, and write to us
  if anything in this paragraph is not clear to you.</p>`;

const html = `<h1>Terms and conditions</h1>${Array.from({ length: 200 }, paragraph).join('')}<h2>The end</h2>`;

export const Example = () => (
  <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
    <RenderHTML html={html} />
  </ScrollView>
);

const styles = StyleSheet.create({
  screen: { backgroundColor: AppColors.background },
  content: { padding: DEFAULT_HORIZONTAL_PADDING },
});
