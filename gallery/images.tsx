import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ImgIx } from '#/ui/images/ImgIx';
import { ProgressiveImage } from '#/ui/images/ProgressiveImage';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

export const title = 'Images';
export const group = 'Foundations';
export const caption = 'Pictures in the pixels they need, while they load and when they fail';

const drawing = (color: string) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="320" height="180"><rect width="320" height="180" fill="${color}"/><circle cx="160" cy="90" r="60" fill="#FBCD2B"/></svg>`,
  )}`;

const Row = ({ name, children }: { name: string; children: ReactNode }) => (
  <View style={styles.row}>
    <Text style={styles.name}>{name}</Text>
    {children}
  </View>
);

export const Example = () => (
  <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
    <Row name="Both sides given">
      <ProgressiveImage source={{ uri: drawing('#544BC9') }} width={scale(160)} height={scale(90)} />
    </Row>
    <Row name="Width given, height from the picture">
      <ProgressiveImage source={{ uri: drawing('#2F2F2F') }} width={scale(200)} />
    </Row>
    <Row name="As large as its place">
      <ProgressiveImage
        source={{ uri: drawing('#2a1e42') }}
        thumbnailSource={drawing('#544BC9')}
        waitForThumbLoad
        containerStyle={styles.place}
      />
    </Row>
    <Row name="Cannot be loaded">
      <ImgIx
        src="https://missing.invalid/tile.png"
        width={scale(160)}
        height={scale(90)}
        style={styles.tile}
      />
    </Row>
  </ScrollView>
);

const styles = StyleSheet.create({
  screen: { backgroundColor: AppColors.background },
  content: { padding: DEFAULT_HORIZONTAL_PADDING, gap: scale(24) },
  row: { gap: scale(8) },
  name: { fontSize: scale(13), color: AppColors.textPrimary },
  place: { width: '100%', borderRadius: DEFAULT_BORDER_RADIUS },
  tile: { borderRadius: DEFAULT_BORDER_RADIUS },
});
