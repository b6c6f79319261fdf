import { type ReactElement, type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SlideInUp, SlideOutUp } from 'react-native-reanimated';
import { FadeInUp, FadeOutDown } from '#/ui/animations/presets';
import {
  withAnimation,
  withEnteringAnimation,
  withExitingAnimation,
  withTransition,
} from '#/ui/animations/with-animation';
import { withDeclarativeAnimation } from '#/ui/animations/with-declarative-animation';
import { Button } from '#/ui/buttons/Button';
import { Skeleton } from '#/ui/skeletons/Skeleton';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

export const title = 'Animations';
export const group = 'Foundations';
export const caption = 'How things come, go and take each other’s place';

const Card = ({ name }: { name: string }) => (
  <View style={styles.card}>
    <Text style={styles.name}>{name}</Text>
  </View>
);

const ways: Record<string, (card: ReactElement, isShown: boolean) => ReactNode> = {
  'Fades in and out': (card, isShown) => withAnimation(isShown && card),
  'Slides down, leaves upwards': (card, isShown) =>
    withAnimation(isShown && card, { enteringAnimation: SlideInUp, exitingAnimation: SlideOutUp }),
  'Only fades in': (card, isShown) => withEnteringAnimation(isShown && card),
  'Only fades out, after a pause': (card, isShown) => withExitingAnimation(isShown && card, { delay: 200 }),
  'Rises into place, sinks away': (card, isShown) =>
    withDeclarativeAnimation(isShown && card, {
      enteringAnimation: FadeInUp,
      exitingAnimation: FadeOutDown,
    }),
  'Takes the place of a skeleton': (card, isShown) =>
    withTransition(<Skeleton width="100%" height="100%" />, card, !isShown),
};

export function Example() {
  const [isShown, setIsShown] = useState(true);
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <Button title={isShown ? 'Hide' : 'Show'} onPress={() => setIsShown(!isShown)} />
      {Object.entries(ways).map(([name, animate]) => (
        <View key={name} style={styles.place}>
          {animate(<Card name={name} />, isShown)}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: AppColors.background },
  content: { alignItems: 'stretch', gap: scale(12), padding: DEFAULT_HORIZONTAL_PADDING },
  place: { height: scale(56), overflow: 'hidden' },
  card: {
    flex: 1,
    justifyContent: 'center',
    paddingHorizontal: scale(16),
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: AppColors.primary,
  },
  name: { fontSize: scale(14), fontWeight: '600', color: AppColors.textPrimary },
});
