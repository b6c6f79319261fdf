/*
 * Shows the small print of the bank's box from translated HTML, with the gambling warning after it
 * when the operator's flags put it on the welcome screen. The flags are read from the store during
 * the render without a subscription, so a change of them shows only at the next render.
 */
import { View } from 'react-native';
import { translate } from '#/core/translation/i18n';
import type { TagsStyles } from '#/ui/html/html-styles';
import { RenderHTML } from '#/ui/html/RenderHTML';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { checkShouldDisplayRgWarningMessage } from '../rules/rg-warning';

/** What the player accepts by going on, and the warning about gambling where it belongs here. */
export const BriteDisclaimer = () => (
  <View>
    <SmallPrint html={translate('brite.disclaimer')} />
    {checkShouldDisplayRgWarningMessage('welcome') && (
      <SmallPrint html={translate('responsibleGaming.warningMessageWithLink')} />
    )}
  </View>
);

const SmallPrint = ({ html }: { html: string }) => (
  <RenderHTML html={html} baseStyle={small} tagsStyles={tagsStyles} />
);

const small = {
  fontSize: scale(11),
  lineHeight: scale(15),
  textAlign: 'center',
  color: AppColors.textSecondary,
} as const;
/**
 * Both tags repeat the base style, and paragraphs set their own margins so that the lines stay
 * close together.
 */
const tagsStyles: TagsStyles = {
  p: { ...small, marginTop: 0, marginBottom: scale(4) },
  a: { ...small, textDecorationLine: 'underline' },
};
