import { ScrollView, StyleSheet } from 'react-native';
import { RenderHTML } from '#/ui/html/RenderHTML';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_HORIZONTAL_PADDING } from '#/ui/theme/sizes';

export const title = 'HTML';
export const group = 'Content';
export const caption = 'The operator’s own texts, however broken their markup';

const html = `
<h1>Terms and conditions</h1>
<p>These terms hold between you and the licensed operator. Read them <strong>before you play</strong>; write to
  <a href="mailto:support@zevlora.example">support@zevlora.example</a> or see the <a href="/faq">frequently asked
  questions</a> if anything is unclear.</p>
<h2>1. Your account</h2>
<ol>
  <li>You are at least <b>18 years</b> old.</li>
  <li>You play for yourself, with your own money:
    <ul><li>not for somebody else,</li><li>not with borrowed money.</li></ul>
  </li>
  <li><p>You keep your password to yourself, also from people who say that they work for us.</p></li>
</ol>
<hr>
<h3>Wagering</h3>
<table>
  <tr><th>Game</th><th>Counts for</th></tr>
  <tr><td>Slots</td><td>100 %</td></tr>
  <tr><td>Live casino and table games</td><td>10 %</td></tr>
</table>
<p style="color: #D83939; font-size: 40px">Only the colour of an inline style counts.<br>A second line.</p>
<h4>Broken markup</h4>
<p>An <b>unclosed tag<p>The text goes on. <script>document.title = 'never'</script><img src="x" onerror="alert(1)"
  style="width: 80px; height: 40px" alt="A missing picture"><i>After the picture</i>
`;

export const Example = () => (
  <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
    <RenderHTML html={html} />
  </ScrollView>
);

const styles = StyleSheet.create({
  screen: { backgroundColor: AppColors.background },
  content: { padding: DEFAULT_HORIZONTAL_PADDING },
});
