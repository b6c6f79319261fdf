import { StyleSheet } from 'react-native';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';

/** The texts around the fields of a form. */
export const formStyles = StyleSheet.create({
  text: { fontSize: scale(15), lineHeight: scale(22), color: AppColors.textPrimary },
  error: { paddingHorizontal: 0, color: AppColors.error },
  smallText: { fontSize: scale(13), lineHeight: scale(19), color: AppColors.textPrimary },
  /** Fields share a row's width unless they are told not to. */
  field: { flex: 0 },
});
