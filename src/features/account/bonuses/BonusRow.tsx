import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Detail } from '#/ui/layout/DetailRows';
import type { PlaceInDay } from '#/ui/lists/RecordsList';
import { AppColors, BrandPalette } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import type { BonusKind } from './describe-bonus';

const MARKER_COLORS: Record<BonusKind, string> = {
  money: BrandPalette.yellow,
  reload: BrandPalette.green,
  spins: BrandPalette.red,
};

export const BonusMarker = ({ kind }: { kind: BonusKind }) => (
  <View style={[styles.marker, { backgroundColor: MARKER_COLORS[kind] }]} />
);

interface Props extends PlaceInDay {
  kind: BonusKind;
  cells: readonly Detail[];
  isFaded?: boolean;
  /** Below what is known about the bonus. */
  children?: ReactNode;
  /** At the end of the row. */
  control?: ReactNode;
}

/** Above it, two columns would break the words. */
const LARGEST_TEXT_IN_COLUMNS = 1.15;

/** One bonus; those of a day form one card. */
export function BonusRow({ kind, cells, isFaded, children, control, isFirst, isLast }: Props) {
  const isNarrow = useWindowDimensions().fontScale > LARGEST_TEXT_IN_COLUMNS;
  return (
    <View style={[styles.row, isFirst && styles.first, isLast && styles.last, isFaded && styles.faded]}>
      <BonusMarker kind={kind} />
      <View style={styles.content}>
        <View style={styles.cells}>
          {cells.map(({ label, value }) => (
            <View
              key={label}
              accessible
              accessibilityLabel={`${label}, ${value}`}
              style={[styles.cell, isNarrow && styles.wide]}
            >
              <Text style={styles.label}>{label}</Text>
              <Text style={styles.value}>{value}</Text>
            </View>
          ))}
        </View>
        {children}
      </View>
      {control}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(12),
    paddingHorizontal: scale(14),
    paddingVertical: scale(12),
    backgroundColor: AppColors.lightGray,
  },
  first: { borderTopLeftRadius: DEFAULT_BORDER_RADIUS, borderTopRightRadius: DEFAULT_BORDER_RADIUS },
  last: { borderBottomLeftRadius: DEFAULT_BORDER_RADIUS, borderBottomRightRadius: DEFAULT_BORDER_RADIUS },
  faded: { opacity: 0.5 },
  marker: { alignSelf: 'stretch', width: scale(4), minHeight: scale(20), borderRadius: scale(2) },
  content: { flex: 1, gap: scale(10) },
  cells: { flexDirection: 'row', flexWrap: 'wrap', rowGap: scale(10) },
  cell: {
    minWidth: '50%',
    maxWidth: '100%',
    flexBasis: '50%',
    flexGrow: 1,
    gap: scale(2),
    paddingRight: scale(8),
  },
  wide: { minWidth: '100%' },
  label: { fontSize: scale(12), color: AppColors.darkGray },
  value: { fontSize: scale(14), fontWeight: '700', color: AppColors.textPrimary },
});
