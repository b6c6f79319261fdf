import { LinearGradient as Gradient, type LinearGradientProps } from 'expo-linear-gradient';
import { AppColors } from '#/ui/theme/colors';

type Props = Partial<LinearGradientProps>;

const leftToRight = { start: { x: 0, y: 0 }, end: { x: 1, y: 0 } };

export const LinearGradient = (props: Props) => (
  <Gradient colors={[AppColors.primary, AppColors.primary]} {...leftToRight} {...props} />
);

export const FlatLinearGradient = (props: Props) => (
  <Gradient
    colors={[AppColors.backgroundSecondary, AppColors.backgroundSecondary]}
    {...leftToRight}
    {...props}
  />
);
