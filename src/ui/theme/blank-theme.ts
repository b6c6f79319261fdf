import { DefaultTheme, type Theme } from '@react-navigation/native';
import * as app from './colors';

/** Everything that another brand's theme has to fill in. */
const blank = <Name extends string>(colors: Record<Name, string>) =>
  Object.fromEntries(Object.keys(colors).map((name) => [name, ''])) as Record<Name, string>;

export const FONT_FAMILY = 'Open Sans';
export const DEFAULT_BORDER_RADIUS = 0;
export const DEFAULT_BORDER_WIDTH = 0;
export const DEFAULT_HORIZONTAL_PADDING = 0;

export const AppColors = blank(app.AppColors);
export const JackpotColors = blank(app.JackpotColors);

export const navigationTheme: Theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, ...AppColors },
};
