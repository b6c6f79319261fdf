import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { BrandIcon } from '#/icons/BrandIcon';
import { Touchable } from '#/ui/buttons/Touchable';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';

interface HeaderButtonSettings {
  RIPPLE_RADIUS: number;
  ICON_SETTINGS: { NAME: string; SIZE: number; COLOR: string; TEST_ID: string };
}

export const BACK_BUTTON: HeaderButtonSettings = {
  RIPPLE_RADIUS: scale(20),
  ICON_SETTINGS: {
    NAME: 'Chevron-Left',
    SIZE: scale(30),
    COLOR: AppColors.black,
    TEST_ID: 'Header-back-button',
  },
};

export const CLOSE_BUTTON: HeaderButtonSettings = {
  RIPPLE_RADIUS: scale(20),
  ICON_SETTINGS: { NAME: 'Cross', SIZE: scale(22), COLOR: AppColors.black, TEST_ID: 'Header-close-button' },
};

interface Props {
  /** Read out in place of the icon. */
  label: string;
  settings: HeaderButtonSettings;
  style: StyleProp<ViewStyle>;
  onPressHandler: () => void;
}

export function HeaderButton({ label, settings, style, onPressHandler }: Props) {
  const { NAME, SIZE, COLOR, TEST_ID } = settings.ICON_SETTINGS;
  return (
    <Touchable
      accessibilityLabel={label}
      rippleColor={AppColors.border}
      rippleRadius={settings.RIPPLE_RADIUS}
      hitSlop={scale(8)}
      onPress={onPressHandler}
      style={[styles.area, style]}
    >
      <View style={{ width: SIZE, height: SIZE }}>
        <BrandIcon name={NAME} color={COLOR} size={SIZE} testID={TEST_ID} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  area: { alignItems: 'center', justifyContent: 'center', borderRadius: scale(20) },
});
