import { StyleSheet, View } from 'react-native';
import { isPlainRecord } from '#/core/utils/objects';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, DEFAULT_BORDER_WIDTH, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { cellText } from '../table-cells';

type Row = Record<string, unknown>;

interface Props {
  data?: Row[];
  /** Titles by column key; a column without a title is not shown. */
  columns?: Record<string, unknown>;
  order?: string[];
}

interface Column {
  key: string;
  title: unknown;
  place: number;
}

interface ViewProps {
  data: Row[];
  columns: Column[];
}

const MOST_COLUMNS_SIDE_BY_SIDE = 3;

/** A table as wide as its place: with many columns each row becomes a card of its own. */
export function StaticContentTable({ data = [], columns = {}, order = [] }: Props) {
  const shown = order
    .map((key) => ({ key, title: columns[key] }))
    .filter(({ title }) => title !== undefined && title !== null)
    .map((column, place) => ({ ...column, place }));
  const TableView =
    shown.length > MOST_COLUMNS_SIDE_BY_SIDE ? StaticContentTableChunkView : StaticContentTableBlockView;
  return <TableView data={data.filter(isPlainRecord)} columns={shown} />;
}

const StaticContentTableBlockView = ({ data, columns }: ViewProps) => (
  <View style={styles.table}>
    <View style={styles.header}>
      {columns.map(({ title, place }) => (
        <View key={place} style={[styles.cell, styles.headerCell]}>
          <Text numberOfLines={2} style={styles.headerText}>
            {cellText(title)}
          </Text>
          {place < columns.length - 1 && <View style={styles.headerDivider} />}
        </View>
      ))}
    </View>
    {data.map((row, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a row of a text has no other identity.
      <View key={index} style={[styles.row, index < data.length - 1 && styles.ruledBelow]}>
        {columns.map(({ key, place }) => (
          <View key={place} style={[styles.cell, place < columns.length - 1 && styles.ruledRight]}>
            {place === 0 && typeof row[key] === 'string' && row[key] ? (
              <Badge text={cellText(row[key])} />
            ) : (
              <Text style={styles.text}>{cellText(row[key])}</Text>
            )}
          </View>
        ))}
      </View>
    ))}
  </View>
);

const StaticContentTableChunkView = ({ data, columns }: ViewProps) => (
  <View style={styles.cards}>
    {data.map((row, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a row of a text has no other identity.
      <View key={index} style={styles.card}>
        {columns.map(({ key, title, place }) => (
          <View key={place} style={[styles.line, place < columns.length - 1 && styles.ruledBelow]}>
            <View style={[styles.half, styles.titleHalf]}>
              <Text numberOfLines={2} style={styles.smallText}>
                {cellText(title)}
              </Text>
            </View>
            <View style={styles.half}>
              {place === 0 ? (
                <Badge text={cellText(row[key])} />
              ) : (
                <Text numberOfLines={2} style={styles.smallText}>
                  {cellText(row[key])}
                </Text>
              )}
            </View>
          </View>
        ))}
      </View>
    ))}
  </View>
);

const Badge = ({ text }: { text: string }) => (
  <View style={styles.badge}>
    <Text numberOfLines={2} style={styles.smallText}>
      {text}
    </Text>
  </View>
);

const RULE = AppColors.border;

const styles = StyleSheet.create({
  table: {
    overflow: 'hidden',
    marginBottom: scale(16),
    borderWidth: DEFAULT_BORDER_WIDTH,
    borderColor: AppColors.backgroundSecondary,
    borderRadius: DEFAULT_BORDER_RADIUS,
  },
  header: { minHeight: scale(47), flexDirection: 'row', backgroundColor: AppColors.backgroundSecondary },
  headerCell: { flexDirection: 'row' },
  headerText: {
    flex: 1,
    fontSize: scale(14.5),
    fontWeight: '700',
    textAlign: 'center',
    color: AppColors.textSecondary,
  },
  headerDivider: {
    position: 'absolute',
    right: 0,
    width: 1,
    height: '60%',
    backgroundColor: AppColors.white33,
  },
  row: { flexDirection: 'row', backgroundColor: AppColors.background },
  cell: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: scale(6),
    paddingVertical: scale(10),
  },
  text: { fontSize: scale(14.5), fontWeight: '600', textAlign: 'center', color: AppColors.textPrimary },
  smallText: { fontSize: scale(13), fontWeight: '600', textAlign: 'center', color: AppColors.textPrimary },
  ruledBelow: { borderBottomWidth: DEFAULT_BORDER_WIDTH, borderColor: RULE },
  ruledRight: { borderRightWidth: DEFAULT_BORDER_WIDTH, borderColor: RULE },
  cards: { gap: scale(7), marginBottom: scale(16) },
  card: {
    overflow: 'hidden',
    borderWidth: scale(4),
    borderColor: AppColors.lightGray,
    borderRadius: DEFAULT_BORDER_RADIUS,
  },
  line: { minHeight: scale(38), flexDirection: 'row' },
  half: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: scale(4) },
  titleHalf: { backgroundColor: AppColors.lightGray },
  badge: {
    paddingHorizontal: scale(7.5),
    paddingVertical: scale(2),
    borderRadius: DEFAULT_BORDER_RADIUS / 2,
    backgroundColor: AppColors.primary,
  },
});
