import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { DEFAULT_ANIMATION_DURATION } from '#/constants/animations';
import { BriteAmountSelectorSkeleton } from './BriteAmountSelectorSkeleton';
import { BriteAmountSelectorView } from './BriteAmountSelectorView';
import { type AmountSelection, useBriteAmountSelector } from './use-brite-amount-selector';
import type { BriteAmountSelectorSkeletonVariant } from './variants';

interface Props extends AmountSelection {
  actionBtnTitle?: string;
  style?: StyleProp<ViewStyle>;
  skeletonVariant?: BriteAmountSelectorSkeletonVariant;
}

/** The one control with which a player chooses the amount of a payment by bank, and begins it. */
export function BriteAmountSelector({ actionBtnTitle, style, skeletonVariant, ...selection }: Props) {
  const { isAmountsConfigLoading, ...selector } = useBriteAmountSelector(selection);
  if (isAmountsConfigLoading) return <BriteAmountSelectorSkeleton variant={skeletonVariant} style={style} />;
  return (
    <Animated.View entering={FadeIn.duration(DEFAULT_ANIMATION_DURATION)}>
      <BriteAmountSelectorView
        {...selector}
        method={selection.method}
        variant={selection.variant}
        actionBtnTitle={actionBtnTitle}
        style={style}
      />
    </Animated.View>
  );
}
