import { createContext, type ReactNode, useContext } from 'react';
import { type DimensionValue, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS } from '#/ui/theme/sizes';

interface PulseColors {
  backgroundColor: string;
  highlightColor: string;
}

const defaultColors: PulseColors = {
  backgroundColor: AppColors.skeletonBackground,
  highlightColor: AppColors.skeletonHighlightColor,
};
const PulseColorsContext = createContext(defaultColors);

const pulse = ({ backgroundColor, highlightColor }: PulseColors) => ({
  backgroundColor,
  animationName: {
    from: { backgroundColor },
    '50%': { backgroundColor: highlightColor },
    to: { backgroundColor },
  },
  animationDuration: 1200,
  animationIterationCount: 'infinite' as const,
});

/** What a screen reader should pass over: it says nothing about the content to come. */
const silent = { 'aria-hidden': true, importantForAccessibility: 'no-hide-descendants' } as const;

interface SkeletonProps extends Partial<PulseColors> {
  width?: DimensionValue;
  height?: DimensionValue;
  borderRadius?: number;
  opacity?: number;
}

/** One pulsing block in the place of content that is still loading. */
export function Skeleton({
  width,
  height,
  borderRadius = DEFAULT_BORDER_RADIUS,
  backgroundColor = AppColors.skeletonBackground,
  highlightColor = AppColors.white,
  opacity = 0.5,
}: SkeletonProps) {
  return (
    <Animated.View
      {...silent}
      style={[{ width, height, borderRadius, opacity }, pulse({ backgroundColor, highlightColor })]}
    />
  );
}

type ItemProps = ViewStyle & { children?: ReactNode };

/** A block with children only places them; one without is drawn and pulses. */
export function SkeletonPlaceholderItem({ children, ...style }: ItemProps) {
  const colors = useContext(PulseColorsContext);
  if (children) return <View style={style}>{children}</View>;
  return <Animated.View style={[{ width: '100%', height: 50 }, style, pulse(colors)]} />;
}

export type SkeletonBlock = ViewStyle & { children?: SkeletonBlock[] };

interface PlaceholderProps extends Partial<PulseColors> {
  /** The blocks as data, in place of `children`. */
  layout?: SkeletonBlock[];
  children?: ReactNode;
  containerStyle?: ViewStyle;
  opacity?: number;
}

/** Pulsing blocks in the shape of a whole section. */
export function SkeletonPlaceholder({
  backgroundColor = defaultColors.backgroundColor,
  highlightColor = defaultColors.highlightColor,
  opacity = 1,
  layout,
  children,
  containerStyle,
}: PlaceholderProps) {
  return (
    <PulseColorsContext value={{ backgroundColor, highlightColor }}>
      <View {...silent} style={[containerStyle, { opacity }]}>
        {layout ? drawBlocks(layout) : children}
      </View>
    </PulseColorsContext>
  );
}

SkeletonPlaceholder.Item = SkeletonPlaceholderItem;

const drawBlocks = (blocks: SkeletonBlock[]): ReactNode =>
  blocks.map(({ children, ...style }, position) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a drawn shape has no other identity.
    <SkeletonPlaceholderItem key={position} {...style}>
      {children && drawBlocks(children)}
    </SkeletonPlaceholderItem>
  ));
