import { Pressable, StyleSheet } from 'react-native';
import { useNavigation } from '#/core/navigation/use-navigation';
import { translate } from '#/core/translation/i18n';
import { AppColors } from '#/ui/theme/colors';
import { Loader } from './Loader';

/** Lies over the screen beneath until it is known where the player goes on. A touch gives up waiting. */
export function WaitingScreen() {
  const { goBack } = useNavigation();
  return (
    <Pressable accessibilityLabel={translate('labels.close')} onPress={goBack} style={styles.dimmer}>
      <Loader />
    </Pressable>
  );
}

const styles = StyleSheet.create({ dimmer: { flex: 1, backgroundColor: AppColors.overlay } });
