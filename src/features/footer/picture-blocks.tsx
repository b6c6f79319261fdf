import { StyleSheet, View } from 'react-native';
import type { FooterEntry } from '#/core/static-config/types';
import { translate } from '#/core/translation/i18n';
import { IconDivider } from '#/icons/IconDivider';
import { Star } from '#/icons/pictures';
import { ImgIx } from '#/ui/images/ImgIx';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { hasPicture, PictureGrid } from './PictureGrid';

interface Grid {
  itemsPerRow?: number;
}

export function FooterPaymentIcons({
  paymentProviders,
  itemsPerRow,
}: Grid & { paymentProviders: FooterEntry[] }) {
  const entries = paymentProviders.filter(hasPicture);
  if (!entries.length) return null;
  return (
    <View style={styles.block}>
      <PictureGrid entries={entries} cellWidth={`${100 / (itemsPerRow || 3)}%`} height={scale(45)} />
      <IconDivider icon={Star} size={scale(20)} />
    </View>
  );
}

export function FooterGameProviders({ gameProviders, itemsPerRow }: Grid & { gameProviders: FooterEntry[] }) {
  const entries = gameProviders.filter(hasPicture);
  if (!entries.length) return null;
  return (
    <View style={styles.block}>
      <PictureGrid
        entries={entries}
        // Leaves room for the margins.
        cellWidth={`${(100 - DEFAULT_HORIZONTAL_PADDING) / (itemsPerRow || 3)}%`}
        cellMargin={scale(10)}
        height={scale(30)}
      />
      <IconDivider icon={Star} size={scale(20)} />
    </View>
  );
}

export function FooterSocialLinks({ socialLinks, itemsPerRow }: Grid & { socialLinks: FooterEntry[] }) {
  const entries = socialLinks.filter(hasPicture);
  if (!entries.length) return null;
  return (
    <View style={styles.block}>
      <Text style={styles.title}>{translate('footer.connect')}</Text>
      <PictureGrid
        entries={entries}
        cellWidth={`${100 / (itemsPerRow || 4)}%`}
        width={scale(30)}
        height={scale(30)}
        isPressable={() => true}
      />
    </View>
  );
}

export const FooterGameReviewSite = ({ logo_mobile }: { logo_mobile?: { img?: { src?: string } } }) =>
  logo_mobile?.img?.src ? (
    <View style={styles.block}>
      <ImgIx src={logo_mobile.img.src} width={scale(200)} height={scale(75)} resizeMode="contain" />
    </View>
  ) : null;

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: scale(14) },
  title: { fontSize: scale(15), fontWeight: '700', color: AppColors.white },
});
