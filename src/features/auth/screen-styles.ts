import { StyleSheet } from 'react-native';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';

/** The plain pages around the login: a text, a field, what to do next. */
export const screenStyles = StyleSheet.create({
  content: { gap: scale(16), paddingHorizontal: DEFAULT_HORIZONTAL_PADDING, paddingVertical: scale(24) },
  text: { fontSize: scale(15), lineHeight: scale(22), color: AppColors.textPrimary },
  error: { paddingHorizontal: 0, color: AppColors.error },
  smallText: { fontSize: scale(13), lineHeight: scale(19), color: AppColors.textPrimary },
});
