import { StyleSheet, View } from 'react-native';
import { useFeatureFlags } from '#/core/app-slice/feature-flags';
import { ImgIx } from '#/ui/images/ImgIx';
import { LinearGradient } from '#/ui/layout/LinearGradient';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import type { TickerRecord } from '../banners/content';
import { HorizontalTicker } from './HorizontalTicker';
import { DEFAULT_TICKER_MOVEMENT_SPEED, TICKER_HEIGHT } from './ticker-times';
import { VerticalTicker } from './VerticalTicker';

const ICON_SIZE = scale(20);

interface Props {
  items?: readonly TickerRecord[];
  movementSpeed?: number;
}

/** The band of short messages under the slides. */
export function Ticker({ items = [], movementSpeed = DEFAULT_TICKER_MOVEMENT_SPEED }: Props) {
  const flags = useFeatureFlags();
  const shown = items
    .filter((item) => item?.icon?.src || item?.name)
    .sort((one, other) => (one.position ?? 0) - (other.position ?? 0));
  const isVertical = Boolean(flags?.vertical_ticker);
  const drawn = shown.map((item, index) => (
    <TickerItem
      // biome-ignore lint/suspicious/noArrayIndexKey: two messages may say the same.
      key={index}
      item={item}
      itemSeparatorMarginleft={isVertical ? 0 : scale(24)}
    />
  ));
  const MovingTicker = isVertical ? VerticalTicker : HorizontalTicker;
  return (
    <LinearGradient style={styles.band}>
      {flags && drawn.length > 0 && <MovingTicker items={drawn} movementSpeed={movementSpeed} />}
    </LinearGradient>
  );
}

interface ItemProps {
  item: TickerRecord;
  itemSeparatorMarginleft: number;
}

const TickerItem = ({ item: { icon, name }, itemSeparatorMarginleft }: ItemProps) => (
  <View style={styles.item}>
    {icon?.src ? (
      <View style={[styles.icon, { marginLeft: itemSeparatorMarginleft }]}>
        <ImgIx aria-hidden src={icon.src} width={calculateIconWidth(icon.src)} height={ICON_SIZE} />
      </View>
    ) : (
      <View style={styles.icon} />
    )}
    {name ? (
      <Text numberOfLines={1} maxFontSizeMultiplier={1.3} style={styles.name}>
        {name}
      </Text>
    ) : null}
  </View>
);

/** Raster pictures may be word marks. */
export const calculateIconWidth = (src: string) => (src.endsWith('.svg') ? ICON_SIZE : 2 * ICON_SIZE);

const styles = StyleSheet.create({
  band: { height: TICKER_HEIGHT, overflow: 'hidden', zIndex: 10 },
  item: { height: TICKER_HEIGHT, flexDirection: 'row', alignItems: 'center' },
  icon: { marginRight: scale(5) },
  name: { fontSize: scale(14), fontWeight: '800', color: AppColors.textPrimary },
});
