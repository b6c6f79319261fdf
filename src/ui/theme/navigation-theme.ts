import { DefaultTheme, type Theme } from '@react-navigation/native';
import { AppColors } from './colors';

export const navigationTheme: Theme = {
  ...DefaultTheme,
  colors: {
    ...DefaultTheme.colors,
    ...AppColors,
    card: AppColors.background,
    primary: AppColors.textPrimary,
  },
};
