import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { SkeletonPlaceholder } from '#/ui/skeletons/Skeleton';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { BriteAmountSelectorSkeletonEnum, type BriteAmountSelectorSkeletonVariant } from './variants';

const SIZES = {
  default: { container: 176, amount: 99, above: 12, below: 6, button: 44 },
  wallet: { container: 160, amount: 95, above: 7, below: 15, button: 45 },
  quick_deposit: { container: 188, amount: 136, above: 0, below: 7, button: 44 },
} as const;

interface Props {
  variant?: BriteAmountSelectorSkeletonVariant;
  style?: StyleProp<ViewStyle>;
}

export function BriteAmountSelectorSkeleton({
  variant = BriteAmountSelectorSkeletonEnum.Default,
  style,
}: Props) {
  const { container, amount, above, below, button } = SIZES[variant];
  const corners = { borderRadius: DEFAULT_BORDER_RADIUS };
  return (
    <View style={style}>
      <SkeletonPlaceholder
        containerStyle={{ height: scale(container) }}
        layout={[
          { ...corners, height: scale(amount), marginTop: scale(above), marginBottom: scale(below) },
          { ...corners, height: scale(button) },
        ]}
      />
    </View>
  );
}
