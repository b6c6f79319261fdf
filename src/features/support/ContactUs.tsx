import { StyleSheet, View } from 'react-native';
import type { TranslationKey } from '#/constants/translation-keys';
import { service } from '#/core/services';
import { translate } from '#/core/translation/i18n';
import { BrandIcon } from '#/icons/BrandIcon';
import { Touchable } from '#/ui/buttons/Touchable';
import { stripHtml } from '#/ui/html/strip-html';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

interface Props {
  color?: string;
  isChatVisible?: boolean;
  isChatInfoVisible?: boolean;
  isEmailVisible?: boolean;
  hasCustomTranslation?: boolean;
  hasIcons?: boolean;
  preferFontIcon?: boolean;
}

/** The ways to support, side by side. */
export function ContactUs({
  color = AppColors.primary,
  isChatVisible = true,
  isChatInfoVisible = true,
  isEmailVisible = true,
  hasCustomTranslation = false,
  hasIcons = true,
  preferFontIcon = false,
}: Props) {
  const look = { color, hasIcon: hasIcons, preferFontIcon };
  return (
    <View style={styles.row}>
      {isChatVisible && (
        <View style={styles.column}>
          <Entry
            {...look}
            icon="Chat"
            label={hasCustomTranslation ? 'faq.chatWithUs' : 'labels.chatWithUs'}
            onPress={() => service('support')?.openChat()}
          />
          {isChatInfoVisible && <Text style={styles.info}>{stripHtml(translate('faq.chatInfo'))}</Text>}
        </View>
      )}
      {isEmailVisible && (
        <View style={styles.column}>
          <Entry
            {...look}
            icon="Envelope"
            label="faq.contactEmailUs"
            onPress={() => service('support')?.openEmail()}
          />
        </View>
      )}
    </View>
  );
}

interface EntryProps {
  icon: string;
  label: TranslationKey;
  color: string;
  hasIcon: boolean;
  preferFontIcon: boolean;
  onPress: () => void;
}

const Entry = ({ icon, label, color, hasIcon, preferFontIcon, onPress }: EntryProps) => (
  <Touchable onPress={onPress} style={styles.entry}>
    {hasIcon && <BrandIcon name={icon} size={scale(20)} color={color} preferFontIcon={preferFontIcon} />}
    <Text numberOfLines={2} adjustsFontSizeToFit style={[styles.label, { color }]}>
      {stripHtml(translate(label))}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-around', gap: scale(10) },
  column: { flex: 1, alignItems: 'center', gap: scale(5) },
  entry: { flexDirection: 'row', alignItems: 'center', gap: scale(8), minHeight: scale(44) },
  label: { flexShrink: 1, fontSize: scale(13), fontWeight: '500' },
  info: {
    fontSize: scale(12),
    lineHeight: scale(20),
    fontWeight: '600',
    textAlign: 'center',
    color: AppColors.darkGray,
  },
});
