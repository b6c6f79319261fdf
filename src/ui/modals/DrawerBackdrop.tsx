import { Pressable, StyleSheet } from 'react-native';
import { translate } from '#/core/translation/i18n';

/** What a drawer leaves free of the game beneath it. */
export const DrawerBackdrop = ({ onClose }: { onClose: () => void }) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={translate('labels.close')}
    // A finger closes the drawer as it comes down; a screen reader only presses.
    onPressIn={onClose}
    onPress={onClose}
    // A browser would hand the end of the touch to the game, which may play a round for it.
    onTouchEnd={(event) => event.preventDefault()}
    style={styles.backdrop}
  />
);

const styles = StyleSheet.create({ backdrop: { flex: 1, minWidth: '10%' } });
