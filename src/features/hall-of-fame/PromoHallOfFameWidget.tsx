import { StyleSheet, View } from 'react-native';
import { useHallOfFame } from '#/api/platform-layer/use-gamification';
import { withTransition } from '#/ui/animations/with-animation';
import { DEFAULT_HORIZONTAL_PADDING } from '#/ui/theme/sizes';
import { HallOfFameWidget } from './HallOfFameWidget';
import { HallOfFameWidgetSkeleton } from './HallOfFameWidgetSkeleton';
import { HallOfFameWidgetVariant } from './widget-settings';

/** The hall of fame that a promotion's page is about. */
export function PromoHallOfFameWidget({ hallOfFameId }: { hallOfFameId?: string }) {
  const { data, isLoading } = useHallOfFame();
  const hallOfFame = data?.find(({ id }) => id === hallOfFameId);
  const variant = HallOfFameWidgetVariant.Promotion;
  return (
    <View style={styles.inset}>
      {withTransition(
        <HallOfFameWidgetSkeleton variant={variant} />,
        <HallOfFameWidget hallOfFame={hallOfFame} variant={variant} />,
        isLoading,
      )}
    </View>
  );
}

const styles = StyleSheet.create({ inset: { marginHorizontal: DEFAULT_HORIZONTAL_PADDING } });
