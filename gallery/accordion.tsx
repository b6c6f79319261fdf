import { ScrollView, StyleSheet } from 'react-native';
import { Accordion } from '#/ui/accordion/Accordion';
import { DropdownPanelTitle } from '#/ui/accordion/DropdownPanelTitle';
import { AppColors } from '#/ui/theme/colors';
import { Divider } from '#/ui/theme/Divider';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

export const title = 'Accordion';
export const group = 'Content';
export const caption = 'Questions that open to their answers';

const questions = [
  {
    question: 'How long does a withdrawal take?',
    answer:
      'Most withdrawals are with you within a day. When we have to check your documents first, it can take up to three days; we tell you by e-mail.',
  },
  {
    question: 'What happens to my open bets and to my bonus money when I take a break or close my account?',
    answer: 'Open bets run to their end.',
  },
  { question: 'Can I change my deposit limit at any time?', answer: 'A lower limit holds at once.' },
  { question: 'Where do I find my bonuses?', answer: 'In your account, under “Bonuses wallet”.' },
];

export const Example = () => (
  <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
    <Accordion
      sections={questions}
      activeSections={firstOpen}
      expandMultiple={false}
      showRightIcon
      DividerComponent={Line}
      headerTouchableStyle={styles.header}
      contentContainerStyle={styles.answer}
      renderHeader={({ question }) => <Text style={styles.question}>{question}</Text>}
      renderContent={({ answer }) => <Text style={styles.text}>{answer}</Text>}
    />
    <Accordion
      sections={questions}
      renderHeader={({ question }, isExpanded) => (
        <DropdownPanelTitle title={question} expanded={isExpanded} />
      )}
      renderContent={({ answer }) => <Text style={styles.text}>{answer}</Text>}
    />
  </ScrollView>
);

const firstOpen = [0];
const Line = () => <Divider width={1} color={AppColors.divider} />;

const styles = StyleSheet.create({
  screen: { backgroundColor: AppColors.card },
  content: { padding: DEFAULT_HORIZONTAL_PADDING },
  header: { paddingVertical: scale(14), gap: scale(12) },
  question: { flexShrink: 1, fontSize: scale(15), fontWeight: '600', color: AppColors.textSecondary },
  answer: { paddingBottom: scale(16) },
  text: { fontSize: scale(13), lineHeight: scale(20), color: AppColors.textSecondary },
});
