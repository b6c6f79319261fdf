import { LinearTransition } from 'react-native-reanimated';
import { cubicOut } from '#/ui/animations/easings';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';

export const MY_BALANCE_HEIGHT = scale(60);

export const MyBalanceSettings = {
  MY_BALANCE_HEIGHT,
  GRADIENT_COLORS: [AppColors.backgroundSecondary, AppColors.backgroundSecondary],
  /** Longer amounts stand one above the other. */
  MAX_BALANCE_LENGTH: 21,
} as const;

/** Lets blocks glide when others come or go beside them. */
export const LAYOUT_TRANSITION = LinearTransition.duration(400).easing(cubicOut);
