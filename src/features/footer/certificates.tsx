import { StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import type { FooterEntry, FooterItem } from '#/core/static-config/types';
import { GcbLogo } from '#/icons/pictures';
import { scale } from '#/ui/theme/sizes';
import { hasPicture, PictureGrid } from './PictureGrid';

const SEAL = 'seal-embedded';
const BADGE = { width: scale(80), height: scale(70) };
const ICON_HEIGHT = scale(30);

interface Props {
  certificates: FooterItem[];
  itemsPerRow?: number;
}

/** Who licenses the operator. Certificates lead to their proofs; they mean nothing without a licence beside them. */
export function FooterCertificates({ certificates, itemsPerRow }: Props) {
  const entries = certificates.flatMap(({ items = [] }) => items).filter(hasPicture);
  const licences = entries.filter(({ url }) => !url);
  if (!licences.length) return null;
  const cellWidth = `${100 / (itemsPerRow || 3)}%` as const;
  return (
    <View style={styles.block}>
      <PictureGrid
        {...BADGE}
        entries={entries.filter(({ url }) => url)}
        cellWidth={cellWidth}
        isPressable={() => true}
      />
      <PictureGrid entries={licences} cellWidth={cellWidth} height={ICON_HEIGHT} />
    </View>
  );
}

const isSeal = ({ type }: FooterEntry) => type === SEAL;

export function FooterCertificatesLegacy({ certificates }: Props) {
  const entries = certificates.filter(hasPicture);
  if (!entries.length) return null;
  const isFromCuracao = certificates.some((entry) => isSeal(entry) && entry.name === 'Curacao');
  return (
    <View style={styles.block}>
      {isFromCuracao && <SvgXml xml={GcbLogo} {...BADGE} />}
      <PictureGrid
        entries={entries}
        cellWidth={`${100 / 3}%`}
        height={(entry) => (isSeal(entry) ? BADGE.height : ICON_HEIGHT)}
        isPressable={isSeal}
      />
    </View>
  );
}

const styles = StyleSheet.create({ block: { alignItems: 'center', gap: scale(14) } });
