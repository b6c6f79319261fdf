import { StyleSheet } from 'react-native';
import { useSignalValue } from '#/core/signals';
import { translate } from '#/core/translation/i18n';
import { BrandIcon } from '#/icons/BrandIcon';
import { Touchable } from '#/ui/buttons/Touchable';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { isNewUpdateAvailable } from './update-prompt';
import { useAppUpdateAction } from './use-app-update-action';

const ICON_COLOR = AppColors.primary;

/** A row of the side bar, there while a newer version is. */
export function UpdateNow() {
  const update = useAppUpdateAction();
  if (!useSignalValue(isNewUpdateAvailable)) return null;
  return (
    <Touchable testID="UpdateNow" onPress={update} style={styles.row}>
      <Text numberOfLines={1} adjustsFontSizeToFit style={styles.label}>
        {translate('generic.newUpdateAvailable')}
      </Text>
      <BrandIcon name="Download" size={scale(18)} color={ICON_COLOR} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scale(8),
    minHeight: scale(44),
    marginTop: scale(7),
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: AppColors.black,
  },
  label: { maxWidth: '85%', fontSize: scale(13), fontWeight: '600', color: AppColors.textTertiary },
});
