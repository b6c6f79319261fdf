import { StyleSheet, View } from 'react-native';
import { translate } from '#/core/translation/i18n';
import { BrandIcon } from '#/icons/BrandIcon';
import { Touchable } from '#/ui/buttons/Touchable';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, DEFAULT_BORDER_WIDTH, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { ProgressBar } from '../ProgressBar';
import { formatBytes } from './kyc-files';

interface Props {
  name: string;
  size: number;
  /** Of the upload, in percent; nothing while none runs. */
  progress?: number;
  onRemove?: () => void;
}

export function FileContainer({ name, size, progress, onRemove }: Props) {
  const isMeasured = progress !== undefined && progress > 0 && progress < 100;
  return (
    <View testID="FileContainer" style={[styles.row, styles.file]}>
      <BrandIcon name="File" size={scale(22)} color={AppColors.textPrimary} />
      <View style={styles.texts}>
        <Text numberOfLines={1} ellipsizeMode="middle" style={styles.name}>
          {name}
        </Text>
        {progress !== undefined && <ProgressBar share={isMeasured ? progress / 100 : undefined} />}
        <Text style={styles.size}>
          {isMeasured ? `${formatBytes((size * progress) / 100)} of ${formatBytes(size)}` : formatBytes(size)}
        </Text>
      </View>
      {onRemove && <RemoveButton name={name} color={AppColors.textPrimary} onPress={onRemove} />}
    </View>
  );
}

interface ErrorProps {
  message: string;
  onRemove: () => void;
}

/** Why a file was not taken. */
export const ErrorContainer = ({ message, onRemove }: ErrorProps) => (
  <View accessibilityRole="alert" style={[styles.row, styles.refusal]}>
    <Text style={styles.message}>{message}</Text>
    <RemoveButton name={message} color={AppColors.white} onPress={onRemove} />
  </View>
);

interface RemoveButtonProps {
  name: string;
  color: string;
  onPress: () => void;
}

const RemoveButton = ({ name, color, onPress }: RemoveButtonProps) => (
  <Touchable
    accessibilityLabel={`${translate('labels.remove')} ${name}`}
    onPress={onPress}
    style={styles.remove}
  >
    <BrandIcon name="Cross-Small" size={scale(22)} color={color} />
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(12),
    minHeight: scale(54),
    paddingLeft: scale(14),
    borderRadius: DEFAULT_BORDER_RADIUS,
  },
  file: { paddingRight: scale(4), borderWidth: DEFAULT_BORDER_WIDTH, borderColor: AppColors.border },
  texts: { flex: 1, gap: scale(4), paddingVertical: scale(10) },
  name: { fontSize: scale(14), fontWeight: '600', color: AppColors.textPrimary },
  size: { fontSize: scale(12), color: AppColors.darkGray },
  refusal: { backgroundColor: AppColors.error },
  message: {
    flex: 1,
    paddingVertical: scale(10),
    fontSize: scale(13),
    fontWeight: '600',
    color: AppColors.white,
  },
  remove: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
