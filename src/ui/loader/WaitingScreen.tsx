import { Pressable, StyleSheet } from 'react-native';
import { RootNavigation } from '#/core/navigation/root-navigation';
import { translate } from '#/core/translation/i18n';
import { AppColors } from '#/ui/theme/colors';
import { Loader } from './Loader';

/** Lies over the screen beneath until it is known where the player goes on. A touch gives up waiting. */
export const WaitingScreen = () => (
  <Pressable
    accessibilityLabel={translate('labels.close')}
    onPress={() => RootNavigation.goBack()}
    style={styles.dimmer}
  >
    <Loader />
  </Pressable>
);

const styles = StyleSheet.create({ dimmer: { flex: 1, backgroundColor: AppColors.overlay } });
