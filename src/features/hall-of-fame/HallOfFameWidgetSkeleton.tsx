/*
 * Draws placeholder blocks in the rough shape of the widget: a picture for the dashboard variant
 * only, two wide bars, the leader rows and a last block beneath them. With winCount 3 that makes
 * seven blocks on the dashboard and six elsewhere.
 */
import { type SkeletonBlock, SkeletonPlaceholder } from '#/ui/skeletons/Skeleton';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import {
  HALL_OF_FAME_CARD_SIZES,
  HALL_OF_FAME_WIDGET_SIZES,
  HallOfFameWidgetVariant,
} from './widget-settings';

interface Props {
  /**
   * Should match the count given to the widget, or the height jumps when the data arrives.
   */
  winCount?: number;
  variant: HallOfFameWidgetVariant;
}

/** The outline of a hall of fame that is still loading. */
export const HallOfFameWidgetSkeleton = ({
  winCount = HALL_OF_FAME_WIDGET_SIZES.MAX_ITEMS,
  variant,
}: Props) => (
  <SkeletonPlaceholder
    layout={[
      ...(variant === HallOfFameWidgetVariant.Dashboard
        ? [wide(HALL_OF_FAME_WIDGET_SIZES.CARD_HEIGHT, { marginTop: scale(8) })]
        : []),
      wide(scale(28), { marginVertical: scale(11) }),
      wide(scale(52), { marginBottom: scale(22) }),
      ...Array.from({ length: winCount }, () => leader),
      {
        height: scale(45),
        width: 'auto',
        marginHorizontal: scale(6),
        marginTop: scale(20),
        borderRadius: DEFAULT_BORDER_RADIUS,
      },
    ]}
  />
);

/**
 * The margins are spread first, so the width, height and radius set here can't be overridden by
 * them.
 */
const wide = (height: number, margins: SkeletonBlock): SkeletonBlock => ({
  ...margins,
  width: '96%',
  height,
  alignSelf: 'center',
  borderRadius: DEFAULT_BORDER_RADIUS,
});

/**
 * The style is spread last, the other way round from wide, so a caller can replace the defaults:
 * the first bar of a leader row becomes a square of scale(20).
 */
const bar = (width: number, style?: SkeletonBlock): SkeletonBlock => ({
  width: scale(width),
  height: scale(15),
  borderRadius: DEFAULT_BORDER_RADIUS,
  ...style,
});

/**
 * One constant object, repeated for each row. It calls bar while the module loads, so bar has to
 * be declared above it.
 */
const leader: SkeletonBlock = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: scale(7),
  marginBottom: scale(35),
  marginLeft: scale(18),
  children: [
    bar(20, { height: scale(20), borderRadius: scale(5), marginRight: scale(7) }),
    bar(40, { height: HALL_OF_FAME_CARD_SIZES.IMAGE_HEIGHT }),
    { children: [bar(115, { marginBottom: scale(5), marginRight: scale(7) }), bar(80)] },
    { children: [bar(60, { marginBottom: scale(5) }), bar(40, { alignSelf: 'flex-end' })] },
  ],
};
