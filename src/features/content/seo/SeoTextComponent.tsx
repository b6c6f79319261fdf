import { StyleSheet, type TextStyle } from 'react-native';
import { useNavigation } from '#/core/navigation/use-navigation';
import { flag, record, type Served, text } from '#/core/served/shapes';
import { translate } from '#/core/translation/i18n';
import { Touchable } from '#/ui/buttons/Touchable';
import type { TagsStyles } from '#/ui/html/html-styles';
import { RenderHTML } from '#/ui/html/RenderHTML';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { hasContent } from './layout';

export const seoText = record({ text, align: text, isTnc: flag });

interface Props extends Served<typeof seoText> {
  /** The tag that a text without one of its own stands in. */
  type: string;
  tagsStyles?: TagsStyles;
}

const ALIGNMENTS = ['center', 'right', 'justify'] as const;

/** A text of the page; terms are only linked to. */
export function SeoTextComponent({ text: content = '', align, isTnc, type, tagsStyles }: Props) {
  if (!hasContent(content)) return null;
  const html = content.startsWith('<') ? content : `<${type}>${content}</${type}>`;
  if (isTnc) return <TermsLink html={html} />;
  const textAlign: TextStyle['textAlign'] =
    ALIGNMENTS.find((known) => known === align) ?? tagsStyles?.[type]?.textAlign ?? 'left';
  return <RenderHTML html={html} baseStyle={{ textAlign }} tagsStyles={tagsStyles} />;
}

function TermsLink({ html }: { html: string }) {
  const navigation = useNavigation();
  const title = translate('generic.termsAndConditions');
  return (
    <Touchable
      accessibilityRole="link"
      onPress={() => navigation.navigate('HtmlModal', { html, title })}
      style={styles.terms}
    >
      <Text style={styles.tncText}>{title}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  terms: { minHeight: 44, justifyContent: 'center' },
  tncText: {
    fontSize: scale(14),
    textAlign: 'center',
    textDecorationLine: 'underline',
    color: AppColors.textPrimary,
  },
});
