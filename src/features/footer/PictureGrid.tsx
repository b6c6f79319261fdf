import { type DimensionValue, StyleSheet, View } from 'react-native';
import { openOutside } from '#/core/navigation/follow-link';
import type { FooterEntry } from '#/core/static-config/types';
import { Touchable } from '#/ui/buttons/Touchable';
import { ImgIx } from '#/ui/images/ImgIx';
import { scale } from '#/ui/theme/sizes';

export const hasPicture = ({ image }: FooterEntry) => Boolean(image?.src);

interface Props {
  entries: FooterEntry[];
  cellWidth: DimensionValue;
  height: number | ((entry: FooterEntry) => number);
  width?: number;
  /** Opens an entry's address; without it the pictures are only looked at. */
  isPressable?: (entry: FooterEntry) => boolean;
  cellMargin?: number;
}

/** Logos in rows. */
export const PictureGrid = ({ entries, ...cell }: Props) => (
  <View style={styles.grid}>
    {entries.map((entry, position) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a logo has no other identity.
      <Cell key={position} {...cell} entry={entry} />
    ))}
  </View>
);

function Cell({
  entry,
  cellWidth,
  cellMargin,
  width = scale(80),
  height,
  isPressable,
}: Omit<Props, 'entries'> & { entry: FooterEntry }) {
  const { image, name, url } = entry;
  const picture = (
    <ImgIx
      src={image?.src}
      width={width}
      height={typeof height === 'number' ? height : height(entry)}
      resizeMode="contain"
    />
  );
  const style = [styles.cell, { width: cellWidth, marginHorizontal: cellMargin }];
  // These lead to proofs and profiles on the web: a path of ours is none.
  if (!url?.startsWith('http') || !isPressable?.(entry)) return <View style={style}>{picture}</View>;
  return (
    <Touchable
      accessibilityRole="link"
      accessibilityLabel={name ?? url}
      onPress={() => openOutside(url)}
      style={style}
    >
      {picture}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  grid: {
    width: '100%',
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    rowGap: scale(10),
  },
  cell: { minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
