import { StyleSheet, View } from 'react-native';
import { useFooterConfig } from '#/core/static-config/hooks';
import type { FooterConfig } from '#/core/static-config/types';
import { translate } from '#/core/translation/i18n';
import { HorizontalLogo } from '#/icons/HorizontalLogo';
import { ContentBoundary } from '#/ui/errors/ContentBoundary';
import { TabBarOffset } from '#/ui/navigation/TabBarOffset';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { FooterParser } from './FooterParser';
import { FooterParserLegacy } from './FooterParserLegacy';

/** What the law and the brand want said at the end of a page, as the market's file says it. */
export const Footer = () => (
  <View testID="Footer-root" style={styles.footer}>
    <FooterContent footerConfig={useFooterConfig().currentData} />
    <HorizontalLogo size={scale(37)} style={styles.logo} />
    <Text style={styles.copyright}>
      © {new Date().getFullYear()} {translate('footer.trademark')}
    </Text>
    <TabBarOffset />
  </View>
);

/** Older files hold their blocks in a list of their own. */
function FooterContent({ footerConfig }: { footerConfig?: FooterConfig }) {
  const current = footerConfig?.new_footer_items;
  const Parser = current ? FooterParser : FooterParserLegacy;
  return (current ?? footerConfig?.footer_items)?.map((block, position) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: two blocks of a type differ by their places.
    <ContentBoundary key={`${position}-${block.type}`} name={block.type}>
      <Parser {...block} />
    </ContentBoundary>
  ));
}

const styles = StyleSheet.create({
  footer: {
    gap: scale(25),
    padding: scale(20),
    paddingBottom: scale(35),
    backgroundColor: AppColors.footerBackground,
  },
  logo: { marginTop: scale(5) },
  copyright: { fontSize: scale(11), fontWeight: '600', textAlign: 'center', color: AppColors.white },
});
