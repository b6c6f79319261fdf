import { StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { scale } from '#/ui/theme/sizes';

interface Props {
  /** An SVG document as text. */
  icon: string;
  size: number;
  count?: number;
}

/** An ornament: a row of one picture repeated. */
export function IconDivider({ icon, size, count = 5 }: Props) {
  const places = Array.from({ length: count }, (_, place) => place);
  return (
    <View style={styles.row}>
      {places.map((place) => (
        <SvgXml key={place} xml={icon} width={size} height={size} style={styles.icon} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  icon: { margin: scale(5) },
});
