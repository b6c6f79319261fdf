import { StyleSheet, View } from 'react-native';
import { openOutside } from '#/core/navigation/follow-link';
import { useNavigation } from '#/core/navigation/use-navigation';
import { translate } from '#/core/translation/i18n';
import { Touchable } from '#/ui/buttons/Touchable';
import { RenderHTML } from '#/ui/html/RenderHTML';
import { AppColors } from '#/ui/theme/colors';
import { Divider } from '#/ui/theme/Divider';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

/** Where a player finds help with gambling. */
export function AccountRgContactInfoBox() {
  const navigation = useNavigation();
  const phoneNumber = translate('account.rgContactPhoneNumber');
  return (
    <View style={styles.box}>
      <Divider width={scale(1)} style={styles.divider} />
      <RenderHTML html={translate('account.rgContactMessage')} />
      <View style={styles.phone}>
        <Text style={styles.text}>{translate('account.rgContactPhoneNumberHeadline')}</Text>
        <Touchable
          accessibilityRole="link"
          style={styles.touched}
          onPress={() => openOutside(`tel:${phoneNumber}`)}
        >
          <Text style={[styles.text, styles.link]}>{phoneNumber}</Text>
        </Touchable>
      </View>
      <Touchable
        accessibilityRole="link"
        style={styles.touched}
        onPress={() => navigation.navigate('ResponsibleGamblingModal')}
      >
        <Text style={[styles.text, styles.link]}>{translate('account.rgPageLinkLabel')}</Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: scale(4), paddingHorizontal: DEFAULT_HORIZONTAL_PADDING, paddingBottom: scale(24) },
  phone: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: scale(8) },
  touched: { minHeight: 44, justifyContent: 'center' },
  divider: { marginBottom: scale(10) },
  text: { fontSize: scale(14), lineHeight: scale(20), color: AppColors.textPrimary },
  link: { fontWeight: '700', textDecorationLine: 'underline' },
});
