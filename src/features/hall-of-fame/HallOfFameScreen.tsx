/*
 * Shows a hall of fame in a modal: a banner, the localised name and description, and the widget
 * with the leaders. The record comes whole from the route parameters and nothing is requested
 * here. The widget gets the promotion variant, which leaves out its own picture because the banner
 * already shows it, and which lists every leader without a height limit.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { getLocalisation } from '#/core/localisation/get-localisation';
import type { Routes, ScreenProps } from '#/core/navigation/routes';
import { FALLBACK_IMAGE } from '#/features/lobby/entry';
import { ImgIx } from '#/ui/images/ImgIx';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { HallOfFameWidget } from './HallOfFameWidget';
import { HallOfFameWidgetVariant } from './widget-settings';

const BANNER_HEIGHT = scale(180);

/** One hall of fame with all its leaders. */
export function HallOfFameScreen({ route }: ScreenProps<Routes['HallOfFameModal']>) {
  // Opened without parameters, the screen still renders: the banner falls back to the default
  // image, the texts are left out and the widget returns null.
  const hallOfFame = route.params?.hallOfFame;
  // Undefined without a localisation, which is why each text below is read optionally.
  const texts = hallOfFame?.localisation && getLocalisation(hallOfFame.localisation);
  return (
    <ModalLayout>
      <ScrollView testID="HallOfFameScreen-root">
        <ImgIx src={texts?.thumbnail?.src || FALLBACK_IMAGE} height={BANNER_HEIGHT} resizeMode="cover" />
        <View style={styles.content}>
          {texts?.name ? (
            <Text accessibilityRole="header" style={styles.title}>
              {texts.name}
            </Text>
          ) : null}
          {texts?.description ? <Text style={styles.description}>{texts.description}</Text> : null}
          <HallOfFameWidget hallOfFame={hallOfFame} variant={HallOfFameWidgetVariant.Promotion} />
        </View>
      </ScrollView>
    </ModalLayout>
  );
}

const styles = StyleSheet.create({
  content: { gap: scale(15), paddingVertical: scale(15), paddingHorizontal: DEFAULT_HORIZONTAL_PADDING },
  title: { fontSize: scale(20), lineHeight: scale(26), fontWeight: '700', color: AppColors.textPrimary },
  description: { fontSize: scale(14), lineHeight: scale(20), color: AppColors.textPrimary },
});
