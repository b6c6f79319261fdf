import { StyleSheet, View } from 'react-native';
import { BuildEnv } from '#/core/config/build-env';
import { shouldIncludeLink } from '#/core/navigation/footer-links';
import type { FooterEntry } from '#/core/static-config/types';
import { FooterLink } from './FooterLink';

interface Props {
  generalLinks: FooterEntry[];
  usefulLinks: FooterEntry[];
}

/** The general links, and of the useful ones the questions and the help line. */
export function FooterLinksLegacy({ generalLinks, usefulLinks }: Props) {
  const { helpLineLabel } = BuildEnv.appConfig;
  const findUseful = (part: string | undefined) =>
    part ? usefulLinks.filter(({ url }) => url?.includes(part)).slice(0, 1) : [];
  const links = [
    ...generalLinks.filter(({ url }) => shouldIncludeLink(url)),
    ...findUseful('/faq'),
    ...findUseful(helpLineLabel),
  ];
  if (!links.length) return null;
  return (
    <View style={styles.links}>
      {links.map((link, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two links may be alike.
        <FooterLink key={position} {...link} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ links: { alignItems: 'center' } });
