import { StyleSheet, View } from 'react-native';
import { TOAST_TYPES, Toast, type ToastOptions } from '#/core/toast';
import { voidFn } from '#/core/utils/timing';
import { Button } from '#/ui/buttons/Button';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { ToastHost } from '#/ui/toast/ToastHost';

export const title = 'Toast';
export const group = 'Messages';
export const caption = 'Short notices over any screen';

const long =
  'Your deposit limit changes in seven days. Until then the present limit holds, and you can withdraw the change.';

const notices: Record<string, ToastOptions> = {
  ...Object.fromEntries(
    Object.values(TOAST_TYPES).map((type) => [type, { type, title: 'Limit saved', message: long }]),
  ),
  'With a cross': { type: 'LIGHT', message: long, duration: -1, onClose: voidFn },
  'At the bottom': { title: 'You are back online', icon: 'Check', position: 'bottom' },
};

export const Example = () => (
  <View style={styles.screen}>
    {Object.entries(notices).map(([name, options]) => (
      <Button key={name} title={name} color="secondary" onPress={() => Toast.show(options)} />
    ))}
    <ToastHost inset={scale(10)} />
  </View>
);

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    justifyContent: 'center',
    gap: scale(12),
    padding: DEFAULT_HORIZONTAL_PADDING,
    backgroundColor: AppColors.background,
  },
});
