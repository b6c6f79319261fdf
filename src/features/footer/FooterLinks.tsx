import { StyleSheet } from 'react-native';
import { shouldIncludeLink } from '#/core/navigation/footer-links';
import type { FooterItem } from '#/core/static-config/types';
import { BrandIcon } from '#/icons/BrandIcon';
import { Accordion } from '#/ui/accordion/Accordion';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { FooterLink } from './FooterLink';

/** Sections that open onto their links. One whose links all lead nowhere is left out. */
export function FooterLinks({ sections }: { sections: FooterItem[] }) {
  const shown = sections
    .filter(({ isHidden }) => !isHidden)
    .map(({ type, items }) => ({ type, links: items?.filter(({ url }) => shouldIncludeLink(url)) }))
    .filter(({ links }) => links?.length !== 0);
  return (
    <Accordion
      sections={shown}
      renderHeader={({ type }, isExpanded) => (
        <>
          <Text style={styles.title}>{type}</Text>
          <BrandIcon name={isExpanded ? 'Minus' : 'Plus'} color={AppColors.white} aria-hidden />
        </>
      )}
      renderContent={({ links = [] }) =>
        // biome-ignore lint/suspicious/noArrayIndexKey: two links may be alike.
        links.map((link, position) => <FooterLink key={position} {...link} />)
      }
    />
  );
}

const styles = StyleSheet.create({
  title: { flexShrink: 1, fontSize: scale(15), fontWeight: '700', color: AppColors.white },
});
