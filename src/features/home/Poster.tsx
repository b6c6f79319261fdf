import { useState } from 'react';
import { type LayoutRectangle, StyleSheet, View } from 'react-native';
import type { BannerElement } from '#/api/platform-layer/promotions';
import { scale } from '#/ui/theme/sizes';
import { BannersContentParser } from './banners/BannersContentParser';
import { BannerComponentsEnum } from './banners/content';

/** The part of a slide's picture that shows something: the ground below it is there for a phone's texts. */
const PROPORTION = 0.72;
/** Smaller, a picture shows nothing. */
const LEAST_HEIGHT = scale(100);

/** The slide's picture as large as the place allows, for windows in which it cannot lie behind the texts. */
export function Poster({ elements }: { elements: readonly BannerElement[] }) {
  const [place, setPlace] = useState<LayoutRectangle>();
  const height = Math.min(place?.height ?? 0, (place?.width ?? 0) / PROPORTION);
  const frame = { width: Math.round(height * PROPORTION), height: Math.round(height) };
  return (
    <View onLayout={({ nativeEvent }) => setPlace(nativeEvent.layout)} style={styles.place}>
      {height > LEAST_HEIGHT && (
        <View style={[styles.poster, frame]}>
          <BannersContentParser
            componentsData={elements}
            componentProps={{
              [BannerComponentsEnum.ImageListComponent]: { frame },
              [BannerComponentsEnum.VideoComponent]: { frame },
            }}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flexGrow: 1, flexShrink: 1, flexBasis: 0, alignItems: 'center', justifyContent: 'center' },
  // Out of the flow, or its size would keep its place from shrinking with the window.
  poster: { position: 'absolute', overflow: 'hidden', borderRadius: scale(16) },
});
