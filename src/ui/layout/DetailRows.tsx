import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppColors } from '#/ui/theme/colors';
import { Divider } from '#/ui/theme/Divider';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

export interface Detail {
  label: string;
  value: string | number;
}

interface Props {
  details: readonly Detail[];
  style?: StyleProp<ViewStyle>;
}

/** What is known about one thing: a row each, the name to the left, the value to the right. */
export const DetailRows = ({ details, style }: Props) => (
  <View style={[styles.rows, style]}>
    {details.map(({ label, value }) => (
      // Read out as one: "Amount, 25 €".
      <View key={label} accessible accessibilityLabel={`${label}, ${value}`} style={styles.row}>
        <Text style={styles.text}>{label}</Text>
        <Text style={[styles.text, styles.value]}>{value}</Text>
      </View>
    ))}
  </View>
);

interface CardProps extends Props {
  /** What the rows come to, below a line. */
  result?: Detail;
}

/** The rows on a card of their own. */
export const DetailCard = ({ details, result, style }: CardProps) => (
  <View style={[styles.rows, styles.card, style]}>
    <DetailRows details={details} />
    {result && (
      <>
        <Divider width={scale(1)} />
        <DetailRows details={[result]} />
      </>
    )}
  </View>
);

const styles = StyleSheet.create({
  rows: { gap: scale(12) },
  card: { padding: scale(16), borderRadius: DEFAULT_BORDER_RADIUS, backgroundColor: AppColors.lightGray },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: scale(16) },
  text: { flexShrink: 1, fontSize: scale(13), fontWeight: '500', color: AppColors.textPrimary },
  value: { textAlign: 'right' },
});
