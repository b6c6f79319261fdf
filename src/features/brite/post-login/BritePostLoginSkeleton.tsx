/*
 * Describes the placeholder as plain data and hands it to SkeletonPlaceholder: a heading bar, a
 * row with a small square and a line, then three equal tiles. The component reads LAYOUT when it
 * renders, so it may stand above it, but bar, TILE and LAYOUT are evaluated on load and need this
 * order.
 */
import { type SkeletonBlock, SkeletonPlaceholder } from '#/ui/skeletons/Skeleton';
import { moderateScale, scale } from '#/ui/theme/sizes';

/** The deposit bonuses while they are loading. */
export const BritePostLoginSkeleton = () => <SkeletonPlaceholder layout={LAYOUT} />;

const bar = (width: number, height: number): SkeletonBlock => ({
  width: scale(width),
  height: scale(height),
  borderRadius: scale(4),
});

const TILE: SkeletonBlock = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  children: [
    bar(16, 16),
    { gap: scale(6), children: [bar(80, 22), bar(170, 13), bar(170, 13), bar(100, 10)] },
    { width: moderateScale(80, 0.3), height: moderateScale(98, 0.3), borderRadius: scale(4) },
  ],
};

const LAYOUT: SkeletonBlock[] = [
  {
    gap: scale(16),
    children: [
      bar(190, 15),
      { flexDirection: 'row', alignItems: 'center', gap: scale(16), children: [bar(16, 16), bar(148, 13)] },
      TILE,
      TILE,
      TILE,
    ],
  },
];
