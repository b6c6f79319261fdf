import { StyleSheet, View } from 'react-native';
import { withFontScaleFactor } from '#/core/utils/font-scale';
import { withTransition } from '#/ui/animations/with-animation';
import { Skeleton } from '#/ui/skeletons/Skeleton';
import { AppColors } from '#/ui/theme/colors';
import { Text } from '#/ui/theme/Text';

interface Props {
  /** Absent while it is being fetched. */
  value: string | undefined;
  height: number;
  fontSize: number;
  placeholder: { width: number; height: number };
  color?: string;
}

/** Money in a box of fixed height, so that nothing moves when the amount arrives. */
export const Amount = ({ value, height, fontSize, placeholder, color = AppColors.textPrimary }: Props) => (
  <View style={{ height: withFontScaleFactor(height), minWidth: placeholder.width }}>
    {withTransition(
      <View style={styles.middle}>
        <Skeleton {...placeholder} />
      </View>,
      <View style={styles.middle}>
        <Text numberOfLines={1} style={[styles.text, { fontSize, color }]}>
          {value}
        </Text>
      </View>,
      value === undefined,
    )}
  </View>
);

const styles = StyleSheet.create({
  middle: { flex: 1, justifyContent: 'center' },
  text: { fontWeight: '800' },
});
