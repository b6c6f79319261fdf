import { StyleSheet, View } from 'react-native';
import { translate } from '#/core/translation/i18n';
import { BrandIcon } from '#/icons/BrandIcon';
import { Touchable } from '#/ui/buttons/Touchable';
import { stripHtml } from '#/ui/html/strip-html';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

/** Before a player gives up, they hear that somebody can help. */
export const ConfirmationModalContent = ({ onChat }: { onChat: () => void }) => (
  <View style={styles.content}>
    <Text accessibilityRole="header" style={styles.title}>
      {translate('verification.areYouSureModalTitle')}
    </Text>
    <Text style={styles.text}>{translate('verification.modalHelp')}</Text>
    <Touchable onPress={onChat} style={styles.chat}>
      <BrandIcon name="Chat" size={scale(20)} color={AppColors.textPrimary} />
      <Text style={styles.chatLabel}>{translate('labels.chatWithUs')}</Text>
    </Touchable>
    <Text style={styles.text}>{stripHtml(translate('faq.chatInfo'))}</Text>
  </View>
);

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: scale(8) },
  title: { fontSize: scale(18), fontWeight: '700', textAlign: 'center', color: AppColors.textPrimary },
  text: { fontSize: scale(14), lineHeight: scale(20), textAlign: 'center', color: AppColors.darkGray },
  chat: { flexDirection: 'row', alignItems: 'center', gap: scale(8), minHeight: 44 },
  chatLabel: {
    fontSize: scale(15),
    fontWeight: '700',
    textDecorationLine: 'underline',
    color: AppColors.textPrimary,
  },
});
