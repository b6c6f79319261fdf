import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { SlideInDown } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { quadOut } from '#/ui/animations/easings';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';

const PADDING = scale(16);
const MARGIN_VERTICAL = scale(32);

export const FLOATING_CONTAINER_LAYOUT = {
  PADDING,
  MARGIN_HORIZONTAL: scale(12),
  MARGIN_VERTICAL,
  ADDITIONAL_BOTTOM_OFFSET: scale(5),
  /** What a screen leaves free below its scrolling content, besides the height of the card's own content. */
  VERTICAL_SPACING: 2 * MARGIN_VERTICAL + 2 * PADDING,
};

const entering = SlideInDown.duration(700).delay(100).easing(quadOut);

/** A card above the gesture bar that stays while the screen scrolls. */
export function FloatingContainer({ children }: { children?: ReactNode }) {
  const insets = useSafeAreaInsets();
  return (
    <View
      style={[styles.place, { bottom: insets.bottom + FLOATING_CONTAINER_LAYOUT.ADDITIONAL_BOTTOM_OFFSET }]}
    >
      <Animated.View entering={entering} style={styles.card}>
        {children}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    left: FLOATING_CONTAINER_LAYOUT.MARGIN_HORIZONTAL,
    right: FLOATING_CONTAINER_LAYOUT.MARGIN_HORIZONTAL,
    zIndex: 1,
    overflow: 'visible',
  },
  card: {
    padding: PADDING,
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: AppColors.background,
    shadowColor: AppColors.darkGray,
    shadowOffset: { width: 0, height: 3 },
    shadowOpacity: 0.2,
    shadowRadius: 4.49,
    elevation: 5,
  },
});
