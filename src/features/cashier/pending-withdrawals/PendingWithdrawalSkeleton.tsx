import { SkeletonPlaceholder } from '#/ui/skeletons/Skeleton';
import { scale } from '#/ui/theme/sizes';

export const PendingWithdrawalSkeleton = () => <SkeletonPlaceholder layout={ROW} />;

const ROW = [
  {
    flexDirection: 'row' as const,
    alignItems: 'center' as const,
    justifyContent: 'space-between' as const,
    children: [
      {
        flexDirection: 'row' as const,
        alignItems: 'center' as const,
        gap: scale(8),
        children: [
          { width: scale(4), height: scale(46) },
          {
            gap: scale(7),
            children: [
              { width: scale(48), height: scale(10) },
              { width: scale(120), height: scale(8) },
            ],
          },
        ],
      },
      { width: scale(22), height: scale(22), borderRadius: scale(11) },
    ],
  },
];
