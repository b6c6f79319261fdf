import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import type { InfoModalConfig } from '#/core/app-slice/types';
import { openActionUrl } from '#/core/navigation/open-action-url';
import { useNavigation } from '#/core/navigation/use-navigation';
import { translate } from '#/core/translation/i18n';
import { Button } from '#/ui/buttons/Button';
import { RenderHTML } from '#/ui/html/RenderHTML';
import { ImgIx } from '#/ui/images/ImgIx';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

/** A card with what the operator has to tell, written from afar. */
export function InfoScreen({ route }: { route: { params?: { config?: InfoModalConfig } } }) {
  const { goBack } = useNavigation();
  const { thumbnail, title, description, buttonTitle, buttonAction, htmlContent } =
    route.params?.config ?? {};
  return (
    <View style={styles.page}>
      <Pressable
        testID="InfoScreen-overlay"
        accessibilityRole="button"
        accessibilityLabel={translate('labels.close', 'Close')}
        onPress={() => goBack()}
        style={[StyleSheet.absoluteFill, styles.overlay]}
      />
      <View accessibilityViewIsModal style={styles.card}>
        <ScrollView contentContainerStyle={styles.content}>
          {thumbnail?.src ? (
            <ImgIx
              src={thumbnail.src}
              height={scale(150)}
              thumbnailCoeff={0.1}
              resizeMode="cover"
              containerStyle={styles.thumbnail}
            />
          ) : null}
          {title || description ? (
            <View style={styles.texts}>
              {title ? (
                <Text accessibilityRole="header" style={styles.title}>
                  {title}
                </Text>
              ) : null}
              {description ? <Text style={styles.description}>{description}</Text> : null}
            </View>
          ) : null}
          {buttonTitle && buttonAction ? (
            <Button title={buttonTitle} onPress={() => openActionUrl(buttonAction, 'InfoScreen')} />
          ) : null}
          {htmlContent ? (
            <View style={styles.html}>
              <RenderHTML html={htmlContent} tagsStyles={tagsStyles} />
            </View>
          ) : null}
        </ScrollView>
      </View>
    </View>
  );
}

const tagsStyles = {
  p: { marginBottom: 0, fontSize: scale(11), textAlign: 'center' },
  a: { fontWeight: '700', color: AppColors.textPrimary },
} as const;

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  overlay: { backgroundColor: AppColors.overlay },
  card: {
    width: '88%',
    maxHeight: '88%',
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: AppColors.background,
  },
  content: { gap: scale(15), padding: scale(15) },
  thumbnail: { width: '100%', borderRadius: DEFAULT_BORDER_RADIUS, overflow: 'hidden' },
  texts: { gap: scale(7) },
  title: { fontSize: scale(15), fontWeight: '800', textAlign: 'center' },
  // The theme's secondary text is white, which the white card would swallow.
  description: {
    fontSize: scale(13),
    fontWeight: '600',
    textAlign: 'center',
    color: AppColors.darkGray,
  },
  html: {
    padding: scale(15),
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: AppColors.lightGray,
  },
});
