import type { ToastType } from '#/core/toast';
import { AppColors, alpha } from '#/ui/theme/colors';

interface ToastTypeStyle {
  background: string;
  /** Lies over the background, from left to right. */
  gradient?: readonly [string, string];
  icon?: string;
  leftIcon: string;
  rightIcon: string;
  text: string;
  button: string;
}

const onColor = {
  leftIcon: AppColors.white,
  rightIcon: AppColors.white,
  text: AppColors.white,
  button: alpha(AppColors.black, 0.25),
};

/** White cannot be read on it. */
const onYellow = {
  leftIcon: AppColors.black,
  rightIcon: AppColors.black,
  text: AppColors.black,
  button: alpha(AppColors.black, 0.1),
};

export const TOAST_TYPE_STYLES: Record<ToastType | 'DEFAULT', ToastTypeStyle> = {
  INFO: { ...onYellow, background: AppColors.toastInfo, icon: 'Info' },
  SUCCESS: { ...onColor, background: AppColors.toastSuccess, icon: 'Check-Circle' },
  ERROR: { ...onColor, background: AppColors.toastError, icon: 'Alert-Circle' },
  LIGHT: {
    background: AppColors.backgroundSecondary,
    leftIcon: AppColors.white,
    rightIcon: AppColors.primary,
    text: AppColors.textSecondary,
    button: AppColors.backgroundSecondary,
  },
  GRADIENT: {
    ...onYellow,
    background: AppColors.primary,
    gradient: [AppColors.primary, AppColors.primary],
    icon: 'Crown',
  },
  DEFAULT: { ...onColor, background: AppColors.darkerGray },
};
