/*
 * Draws a radio button with content beside it and an optional footer beneath. The parent owns the
 * choice: isChecked sets the border, the dot and the state given to screen readers, and a press is
 * merely passed on.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '#/ui/buttons/Touchable';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, DEFAULT_BORDER_WIDTH, scale } from '#/ui/theme/sizes';

/**
 * Shared by the ring and its dot, so that they keep one colour.
 */
const RADIO_BUTTON_COLOR = AppColors.secondary;

interface Props {
  isChecked: boolean;
  onPress: () => void;
  /**
   * Stands in a row after the radio button. Content that should fill the remaining width has to
   * ask for it with flex: 1, as both bonus tiles do.
   */
  children: ReactNode;
  /** Stands beneath, with presses of its own. */
  footer?: ReactNode;
}

/** One of several choices, with its radio button. Which one is made, the list around it says. */
export const ChoiceTile = ({ isChecked, onPress, children, footer }: Props) => (
  <View style={[styles.tile, isChecked && styles.checkedTile]}>
    <Touchable accessibilityRole="radio" aria-checked={isChecked} onPress={onPress} style={styles.choice}>
      <View style={styles.radio}>{isChecked && <View style={styles.dot} />}</View>
      {children}
    </Touchable>
    {footer}
  </View>
);

/**
 * A checked tile changes the colour of its border and not the width, so nothing shifts on a press.
 * In the ring of 20, borders of 2 leave 16 inside, and the dot of 10 sits in it with 3 free on
 * each side.
 */
const styles = StyleSheet.create({
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(16),
    minHeight: scale(48),
    padding: scale(12),
  },
  tile: {
    borderWidth: DEFAULT_BORDER_WIDTH,
    borderRadius: DEFAULT_BORDER_RADIUS,
    borderColor: AppColors.border,
  },
  checkedTile: { borderColor: AppColors.borderSecondary },
  radio: {
    width: scale(20),
    height: scale(20),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: scale(2),
    borderRadius: scale(10),
    borderColor: RADIO_BUTTON_COLOR,
  },
  dot: {
    width: scale(10),
    height: scale(10),
    borderRadius: scale(5),
    backgroundColor: RADIO_BUTTON_COLOR,
  },
});
