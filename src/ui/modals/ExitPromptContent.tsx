import { StyleSheet } from 'react-native';
import { service } from '#/core/services';
import { translate } from '#/core/translation/i18n';
import { BrandIcon } from '#/icons/BrandIcon';
import { Touchable } from '#/ui/buttons/Touchable';
import { stripHtml } from '#/ui/html/strip-html';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { ConfirmationModal } from './ConfirmationModal';

interface Props {
  title: string;
  text: string;
  help?: string;
}

/** Asks players whether they give up, and shows them who can help instead. For a `ConfirmationModal`. */
export const ExitPromptContent = ({ title, text, help }: Props) => (
  <>
    <Text accessibilityRole="header" style={[styles.text, styles.title]}>
      {title}
    </Text>
    <Text style={styles.text}>{text}</Text>
    {help && <Text style={styles.text}>{help}</Text>}
    <Touchable onPress={openChat} style={styles.chat}>
      <BrandIcon name="Chat" size={scale(20)} color={AppColors.textPrimary} />
      <Text style={styles.chatLabel}>{translate('labels.chatWithUs')}</Text>
    </Touchable>
    <Text style={styles.note}>{stripHtml(translate('faq.chatInfo'))}</Text>
  </>
);

async function openChat(): Promise<void> {
  await ConfirmationModal.hide();
  await service('support')?.openChat();
}

const styles = StyleSheet.create({
  text: { fontSize: scale(14), lineHeight: scale(20), textAlign: 'center', color: AppColors.textPrimary },
  title: { fontSize: scale(16), fontWeight: '700' },
  chat: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(8),
    minHeight: Math.max(44, scale(44)),
    paddingHorizontal: scale(12),
  },
  chatLabel: {
    flexShrink: 1,
    fontSize: scale(14),
    fontWeight: '600',
    textDecorationLine: 'underline',
    color: AppColors.textPrimary,
  },
  note: { fontSize: scale(12), lineHeight: scale(18), textAlign: 'center', color: AppColors.darkGray },
});
