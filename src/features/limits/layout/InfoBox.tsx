import { StyleSheet, View } from 'react-native';
import { BrandIcon } from '#/icons/BrandIcon';
import { RenderHTML } from '#/ui/html/RenderHTML';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

interface Props {
  title: string;
  /** The operator's markup. */
  description: string;
}

/** Explains the choice that the player has just made. */
export const InfoBox = ({ title, description }: Props) => (
  <View style={styles.box}>
    <View style={styles.header}>
      <BrandIcon name="Info" size={scale(18)} color={AppColors.textPrimary} />
      <Text style={styles.title}>{title}</Text>
    </View>
    <RenderHTML html={description} tagsStyles={tagsStyles} />
  </View>
);

const tagsStyles = { p: { marginBottom: 0 } };

const styles = StyleSheet.create({
  box: {
    gap: scale(10),
    padding: scale(16),
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: AppColors.lightGray,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: scale(6) },
  title: { flexShrink: 1, fontSize: scale(15), fontWeight: '700', color: AppColors.textPrimary },
});
