import { ScrollView, StyleSheet } from 'react-native';
import { AnimatedTimerIcon } from '#/ui/animations/AnimatedTimerIcon';
import { Button } from '#/ui/buttons/Button';
import { CardTemplate } from '#/ui/cards/CardTemplate';
import { CardVariant } from '#/ui/cards/card-settings';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

export const title = 'Cards';
export const group = 'Content';
export const caption = 'Offers, draws and promotions';

const nothing = () => {};
const picture = '/promotions/lantern-festival.jpg';

export const Example = () => (
  <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
    <CardTemplate
      variant={CardVariant.Raffle}
      label="Raffle"
      labelTextColor={AppColors.textTertiary}
      backgroundColor={AppColors.card}
      titleTextColor={AppColors.white}
      tagTitle="1,204 players"
      title="Lantern festival with a name that needs both of its two lines"
      thumbnailProps={{
        imgSrc: picture,
        badgeTopRight: { onPress: nothing, iconColor: AppColors.white },
        badgeBottomLeft: { text: '2d 4h', icon: <AnimatedTimerIcon size={scale(18)} /> },
        badgeBottomRight: { text: '€20,000' },
      }}
      bottomContent={<Button size="sm" color="accent" title="Join the draw" onPress={nothing} />}
    />
    <CardTemplate
      title="On a gradient, without a picture"
      gradientColors={[AppColors.yellow, AppColors.capeHoney]}
      descriptionContent={<Text>With a description</Text>}
      onPress={nothing}
    />
    <CardTemplate label="Only a label" thumbnailProps={{ imgSrc: picture }} cardHeight={scale(160)} />
  </ScrollView>
);

const styles = StyleSheet.create({
  screen: { backgroundColor: AppColors.background },
  content: { padding: DEFAULT_HORIZONTAL_PADDING, gap: scale(16) },
});
