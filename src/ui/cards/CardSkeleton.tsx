import { type SkeletonBlock, SkeletonPlaceholder } from '#/ui/skeletons/Skeleton';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { CARD_TEMPLATE_SIZES as SIZES } from './card-settings';

/** The outline of a card, also as a part of larger outlines. */
export const cardSkeletonLayout: SkeletonBlock[] = [
  {
    height: SIZES.CARD_HEIGHT,
    marginHorizontal: scale(20),
    children: [
      {
        height: SIZES.CARD_TOP_HEIGHT + SIZES.BOTTOM_PADDING + scale(4),
        borderRadius: DEFAULT_BORDER_RADIUS,
      },
      {
        flexDirection: 'row',
        alignItems: 'flex-start',
        marginTop: SIZES.BOTTOM_PADDING,
        paddingHorizontal: SIZES.HORIZONTAL_PADDING,
        children: [
          {
            height: SIZES.CARD_BOTTOM_HEIGHT - SIZES.TOP_PADDING - SIZES.BOTTOM_PADDING,
            borderRadius: DEFAULT_BORDER_RADIUS,
          },
        ],
      },
    ],
  },
];

export const CardSkeleton = () => <SkeletonPlaceholder layout={cardSkeletonLayout} />;
