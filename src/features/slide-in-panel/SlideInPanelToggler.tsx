import { StyleSheet, View } from 'react-native';
import { BrandIcon } from '#/icons/BrandIcon';
import { Touchable } from '#/ui/buttons/Touchable';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

interface Props {
  /** Of everything that the tab can show. */
  names: readonly string[];
  index: number;
  onChange: (index: number) => void;
}

/** Names what the tab shows and steps to its neighbours, if there are any. */
export const SlideInPanelToggler = ({ names, index, onChange }: Props) => (
  <View style={styles.row}>
    {names.length > 1 && (
      <Step icon="Chevron-Left" name={names[index - 1]} onPress={() => onChange(index - 1)} />
    )}
    <Text accessibilityRole="header" numberOfLines={1} adjustsFontSizeToFit style={styles.title}>
      {names[index]}
    </Text>
    {names.length > 1 && (
      <Step icon="Chevron-Right" name={names[index + 1]} onPress={() => onChange(index + 1)} />
    )}
  </View>
);

/** Faint where there is no neighbour. */
const Step = ({ icon, name, onPress }: { icon: string; name?: string; onPress: () => void }) => (
  <Touchable
    testID={`SlideInPanel-${icon}`}
    accessibilityLabel={name}
    aria-hidden={!name}
    disabled={!name}
    onPress={onPress}
    style={[styles.step, !name && styles.faint]}
  >
    <BrandIcon name={icon} color={AppColors.white} />
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: scale(36),
  },
  /** As large as a finger. */
  step: { padding: scale(13) },
  title: {
    flex: 1,
    textAlign: 'center',
    fontSize: scale(15),
    lineHeight: scale(22),
    fontWeight: '700',
    color: AppColors.white,
  },
  faint: { opacity: 0.5 },
});
