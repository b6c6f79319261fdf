import { Pressable, StyleSheet, View } from 'react-native';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { PAGINATION_SIZES } from './section-sizes';

const MOST_CENTRED = 15;
const hitSlop = { top: 10, bottom: 10, left: 5, right: 5 };

interface Props {
  selectedSlide: number;
  items: readonly unknown[];
  onBulletPress: (index: number) => void;
}

/** Where among its cards a carousel stands. A screen reader moves through the cards themselves. */
export const Pagination = ({ selectedSlide, items, onBulletPress }: Props) =>
  items.length > 1 ? (
    <View
      aria-hidden
      importantForAccessibility="no-hide-descendants"
      style={[styles.row, items.length > MOST_CENTRED && styles.spread]}
    >
      {items.map((_, index) => (
        <Pressable
          // biome-ignore lint/suspicious/noArrayIndexKey: a bullet is known by its place.
          key={index}
          tabIndex={-1}
          hitSlop={hitSlop}
          onPress={() => onBulletPress(index)}
          style={[styles.bullet, index === selectedSlide && styles.selected]}
        />
      ))}
    </View>
  ) : null;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'center',
    marginHorizontal: scale(15),
    marginBottom: PAGINATION_SIZES.MARGIN_BOTTOM,
  },
  spread: { justifyContent: 'space-around' },
  bullet: {
    width: PAGINATION_SIZES.BULLET_SIZE,
    height: PAGINATION_SIZES.BULLET_SIZE,
    marginHorizontal: scale(5),
    borderRadius: scale(4),
    backgroundColor: AppColors.primary,
    opacity: 0.2,
  },
  selected: { opacity: 1 },
});
