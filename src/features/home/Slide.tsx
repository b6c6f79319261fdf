import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import type { BannerElement } from '#/api/platform-layer/promotions';
import { BrandLogo } from '#/icons/BrandLogo';
import type { TagsStyles } from '#/ui/html/html-styles';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { BannersContentParser } from './banners/BannersContentParser';
import { BannerComponentsEnum } from './banners/content';

const { TextComponent, ImageListComponent, VideoComponent } = BannerComponentsEnum;

const centred = { textAlign: 'center', color: AppColors.black } as const;
const heading = (size: number, lineHeight: number, fontWeight: '700' | '800') => ({
  ...centred,
  marginTop: scale(2),
  marginBottom: scale(4),
  fontSize: scale(size),
  lineHeight: scale(lineHeight),
  fontWeight,
});
const small = { ...centred, marginBottom: scale(4), fontWeight: '600' } as const;

/** Of the banner's own texts. */
const tagsStyles: TagsStyles = {
  h1: heading(30, 38, '800'),
  h2: heading(22, 28, '700'),
  h3: heading(18, 23, '700'),
  h4: heading(15, 20, '700'),
  h5: small,
  h6: small,
  p: small,
};
const componentProps = { [TextComponent]: { tagsStyles } };

interface Props {
  elements: readonly BannerElement[];
  /** How far the carousel has moved, and where this slide is on its way. */
  offset: SharedValue<number>;
  start: number;
  width: number;
}

export function Slide({ elements, offset, start, width }: Props) {
  const ofType = (...types: string[]) => elements.filter(({ type }) => types.includes(type));
  const texts = ofType(TextComponent);
  const backgrounds = ofType(ImageListComponent, VideoComponent);
  const others = elements.filter((element) => !texts.includes(element) && !backgrounds.includes(element));

  // The picture follows more slowly than what stands in front of it.
  const depth = useAnimatedStyle(() => ({
    transform: [{ translateX: Math.max(-width, Math.min(width, offset.value - start)) * 0.3 }],
  }));
  return (
    <View style={styles.slide}>
      <Animated.View style={[StyleSheet.absoluteFill, depth]}>
        <BannersContentParser componentsData={backgrounds} />
      </Animated.View>
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.column}>
        <BrandLogo />
        <Texts elements={texts} />
        <BannersContentParser componentsData={others} />
      </ScrollView>
    </View>
  );
}

const Texts = ({ elements }: { elements: BannerElement[] }) => (
  <View style={styles.texts}>
    <BannersContentParser componentsData={elements} componentProps={componentProps} />
  </View>
);

const styles = StyleSheet.create({
  slide: { flex: 1, overflow: 'hidden' },
  column: {
    flexGrow: 1,
    justifyContent: 'flex-end',
    gap: scale(10),
    paddingHorizontal: DEFAULT_HORIZONTAL_PADDING,
    paddingBottom: scale(26),
  },
  texts: { flexGrow: 1, justifyContent: 'flex-end', zIndex: 5 },
});
