import type { ReactNode } from 'react';
import {
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import type { BannerElement } from '#/api/platform-layer/promotions';
import { useIsBriteAuthFlow } from '#/core/remote-config/brite-auth-flow';
import { BrandLogo } from '#/icons/BrandLogo';
import type { TagsStyles } from '#/ui/html/html-styles';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { BankBox } from './BankBox';
import { BannersContentParser } from './banners/BannersContentParser';
import { BannerComponentsEnum } from './banners/content';
import { Poster } from './Poster';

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
  /** The player does something on the slide that takes longer than a look. */
  onUse: () => void;
}

/** The bank's box has a field for the amount. */
const whileTyping = {
  bottomOffset: 10,
  keyboardShouldPersistTaps: 'handled',
  keyboardDismissMode: 'on-drag',
} as const;

/** Up to this proportion of width to height, as phones have it, a picture leaves room for the logo and the texts. */
const WIDEST_BACKDROP = 0.53;
/** Of the phone's setting: larger texts would lie over what the picture shows. */
const LARGEST_TEXT = 1.2;

export function Slide({ elements, offset, start, width, onUse }: Props) {
  const { height } = useSafeAreaFrame();
  const { fontScale } = useWindowDimensions();
  const { isBriteAuthFlow } = useIsBriteAuthFlow();
  const ofType = (...types: string[]) => elements.filter(({ type }) => types.includes(type));
  const texts = ofType(TextComponent);
  const backgrounds = ofType(ImageListComponent, VideoComponent);
  const others = elements.filter((element) => !texts.includes(element) && !backgrounds.includes(element));

  const isPhone = width / height <= WIDEST_BACKDROP && fontScale <= LARGEST_TEXT;
  const isLying = width > height;
  const Column = isBriteAuthFlow ? KeyboardAwareScrollView : ScrollView;
  return (
    <View style={[styles.slide, isLying && styles.lying]}>
      {isPhone && (
        <Backdrop offset={offset} start={start} width={width}>
          <BannersContentParser componentsData={backgrounds} />
        </Backdrop>
      )}
      {isLying && <Poster elements={backgrounds} />}
      <Column
        {...(isBriteAuthFlow && whileTyping)}
        bounces={false}
        showsVerticalScrollIndicator={false}
        style={[styles.content, !isLying && styles.aboveDots]}
        contentContainerStyle={[
          styles.column,
          !isPhone && styles.narrow,
          (isLying || isBriteAuthFlow) && styles.centred,
        ]}
      >
        <BrandLogo />
        {!isPhone && !isLying && <Poster elements={backgrounds} />}
        {isBriteAuthFlow ? (
          <BankBox elements={texts} onUse={onUse} />
        ) : (
          <Texts elements={texts} style={isPhone && styles.atBottom} />
        )}
        <BannersContentParser componentsData={others} />
      </Column>
    </View>
  );
}

/** The picture follows more slowly than what stands in front of it. */
function Backdrop({
  offset,
  start,
  width,
  children,
}: Omit<Props, 'elements' | 'onUse'> & { children: ReactNode }) {
  const depth = useAnimatedStyle(() => ({
    transform: [{ translateX: Math.max(-width, Math.min(width, offset.value - start)) * 0.3 }],
  }));
  return <Animated.View style={[StyleSheet.absoluteFill, depth]}>{children}</Animated.View>;
}

interface TextsProps {
  elements: BannerElement[];
  style: StyleProp<ViewStyle>;
}

const Texts = ({ elements, style }: TextsProps) => (
  <View style={[styles.texts, style]}>
    <BannersContentParser componentsData={elements} componentProps={componentProps} />
  </View>
);

const styles = StyleSheet.create({
  slide: { flex: 1, overflow: 'hidden' },
  lying: { flexDirection: 'row', padding: scale(20) },
  content: { flex: 1 },
  // The dots would lie over what scrolls.
  aboveDots: { marginBottom: scale(26) },
  column: {
    flexGrow: 1,
    justifyContent: 'flex-end',
    gap: scale(10),
    paddingHorizontal: DEFAULT_HORIZONTAL_PADDING,
  },
  narrow: { width: '100%', maxWidth: scale(380), alignSelf: 'center' },
  centred: { justifyContent: 'center' },
  texts: { zIndex: 5 },
  atBottom: { flexGrow: 1, justifyContent: 'flex-end' },
});
