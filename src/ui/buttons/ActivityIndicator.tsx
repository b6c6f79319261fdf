import { type ActivityIndicatorProps, ActivityIndicator as SystemActivityIndicator } from 'react-native';
import { AppColors } from '#/ui/theme/colors';

const ACTIVITY_INDICATOR_COLOR = AppColors.textPrimary;

export const ActivityIndicator = ({ color = ACTIVITY_INDICATOR_COLOR, ...props }: ActivityIndicatorProps) => (
  <SystemActivityIndicator {...props} color={color} />
);
