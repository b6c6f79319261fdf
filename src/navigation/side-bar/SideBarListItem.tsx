import { type GestureResponderEvent, StyleSheet } from 'react-native';
import { ELEMENTS_CATEGORY } from '#/constants/tracking';
import { trackElement } from '#/core/events/track-element';
import { drawerController } from '#/core/navigation/drawer-controller';
import { Button, type ButtonProps } from '#/ui/buttons/Button';
import { scale } from '#/ui/theme/sizes';

interface Props extends ButtonProps {
  closeOnPress?: boolean;
  trackId?: string;
}

export function SideBarListItem({ onPress, closeOnPress = true, trackId, ...props }: Props) {
  const press = (event: GestureResponderEvent) => {
    if (closeOnPress) drawerController.close();
    onPress?.(event);
    if (trackId) trackElement(ELEMENTS_CATEGORY.SIDEBAR, trackId);
  };
  return (
    <Button
      {...props}
      type="clear"
      onPress={press}
      buttonStyle={styles.row}
      titleStyle={styles.label}
      titleProps={{ numberOfLines: 2 }}
    />
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: scale(15), paddingVertical: scale(10), borderRadius: 0 },
  label: { flexGrow: 1, marginLeft: scale(6), fontSize: scale(15), fontWeight: '600', textAlign: 'left' },
});
