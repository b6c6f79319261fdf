import type { TagsStyles } from '#/ui/html/html-styles';
import { RenderHTML } from '#/ui/html/RenderHTML';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';

const list = { marginLeft: scale(12), marginBottom: scale(10) };
const text = { fontSize: scale(15), lineHeight: scale(22), color: AppColors.textPrimary };
const tagsStyles: TagsStyles = {
  p: { ...text, marginBottom: scale(10) },
  a: { color: AppColors.textPrimary, textDecorationLine: 'underline' },
  li: { ...text, marginBottom: scale(3) },
  ol: list,
  ul: list,
};

export const FAQAnswer = ({ content }: { content: string }) => (
  <RenderHTML
    html={content}
    baseStyle={text}
    tagsStyles={tagsStyles}
    imageWidth={scale(80)}
    imageHeight={scale(30)}
  />
);
