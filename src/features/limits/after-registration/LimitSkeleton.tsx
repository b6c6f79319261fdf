import { SkeletonPlaceholder } from '#/ui/skeletons/Skeleton';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';

const bar = {
  width: scale(272),
  height: scale(52),
  marginBottom: scale(20),
  borderRadius: DEFAULT_BORDER_RADIUS,
};

/** Stands for a block of limit inputs while the present limits load. */
export const LimitSkeleton = () => <SkeletonPlaceholder layout={[bar, bar, bar]} />;
