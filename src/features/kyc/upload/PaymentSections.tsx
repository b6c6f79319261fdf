import { StyleSheet, View } from 'react-native';
import { translate } from '#/core/translation/i18n';
import { BrandIcon } from '#/icons/BrandIcon';
import { Accordion } from '#/ui/accordion/Accordion';
import { RenderHTML } from '#/ui/html/RenderHTML';
import { stripHtml } from '#/ui/html/strip-html';
import { AppColors } from '#/ui/theme/colors';
import { Divider } from '#/ui/theme/Divider';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

const PAYMENT_SECTIONS = [
  { title: 'verification.creditCardTitle', content: 'verification.creditCardDescription' },
  { title: 'verification.proofOfOwnershipTitle', content: 'verification.proofOfOwnershipDescription' },
  { title: 'verification.proofOfPaymentTitle', content: 'verification.proofOfPaymentDescription' },
  {
    title: 'verification.paymentOtherDocumentsTitle',
    content: 'verification.paymentOtherDocumentsDescription',
  },
] as const;

/** What proves that a payment method is the player's own. */
export const PaymentSections = () => (
  <Accordion
    sections={PAYMENT_SECTIONS}
    expandMultiple={false}
    DividerComponent={Divider}
    contentContainerStyle={styles.content}
    renderHeader={({ title }, isExpanded) => (
      <View style={styles.header}>
        <Text style={styles.title}>{stripHtml(translate(title))}</Text>
        <BrandIcon name={isExpanded ? 'Minus' : 'Plus'} size={scale(18)} color={AppColors.textPrimary} />
      </View>
    )}
    renderContent={({ content }) => <RenderHTML html={translate(content)} />}
  />
);

const styles = StyleSheet.create({
  header: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flexShrink: 1, fontSize: scale(14.5), fontWeight: '700', color: AppColors.textPrimary },
  content: { paddingBottom: scale(14) },
});
