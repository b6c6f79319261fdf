import { StyleSheet, View } from 'react-native';
import { withEnteringAnimation } from '#/ui/animations/with-animation';
import { Loader } from '#/ui/loader/Loader';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { GoBackButton } from './GoBackButton';

const PATIENCE = 2000;

/** Mostly gone before anybody reads it; whoever waits longer may leave. */
export const WaitingNotification = () => (
  <View style={styles.page}>
    <Loader />
    {withEnteringAnimation(<GoBackButton />, { delay: PATIENCE, style: styles.button })}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.background },
  button: {
    position: 'absolute',
    bottom: scale(96),
    left: DEFAULT_HORIZONTAL_PADDING,
    right: DEFAULT_HORIZONTAL_PADDING,
  },
});
