import { FlashList } from '@shopify/flash-list';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { GAME_THMB_SECTION } from '#/constants/games';
import { useExpiryTicker } from '#/core/hooks/use-expiry-ticker';
import { useAppSelector } from '#/core/store/hooks';
import type { LiveStream } from '#/core/store/live-streams';
import type { RootState } from '#/core/store/store';
import { translate } from '#/core/translation/i18n';
import { TimerSecondary } from '#/icons/pictures';
import { AnimatedTimerIcon } from '#/ui/animations/AnimatedTimerIcon';
import { Button } from '#/ui/buttons/Button';
import { AppColors, alpha } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { GameTile } from '../tiles/GameTile';
import { onGameTilePress } from '../tiles/open-game';
import { ITEM_GAP } from '../tiles/tile-sizes';

const HORIZONTAL_PADDING = scale(14);
const THUMBNAIL_HEIGHT = scale(180);
const TIMER_ICON = TimerSecondary;

export const selectLiveStreams = (state: RootState) => state.liveStreams.games;

/** What is streamed now or soon, one card at a time. */
export function LiveSpinsSection() {
  const streams = useAppSelector(selectLiveStreams);
  const itemWidth = useSafeAreaFrame().width - 2 * HORIZONTAL_PADDING;
  if (!streams?.length) return null;
  return (
    <FlashList
      horizontal
      data={streams}
      keyExtractor={({ sessionId }) => sessionId}
      renderItem={({ item, index }) => (
        <LiveSpinsStream liveStream={item} itemWidth={itemWidth} index={index} />
      )}
      ItemSeparatorComponent={Separator}
      contentContainerStyle={styles.list}
      showsHorizontalScrollIndicator={false}
      snapToInterval={itemWidth + ITEM_GAP}
      snapToAlignment="start"
      decelerationRate="fast"
    />
  );
}

interface StreamProps {
  liveStream: LiveStream;
  itemWidth: number;
  index: number;
}

function LiveSpinsStream({ liveStream, itemWidth, index }: StreamProps) {
  const { isExpired, remainingTime } = useExpiryTicker({ expiresAt: liveStream.startTimestamp * 1000 });
  return (
    <View style={[styles.card, { width: itemWidth }]}>
      <GameTile
        game={liveStream}
        width={itemWidth}
        height={THUMBNAIL_HEIGHT}
        showProviderName={false}
        meta={{ source: GAME_THMB_SECTION.LANDER_LIVE_GAMES, index }}
      />
      <View style={styles.row}>
        {isExpired ? (
          <Button
            color="accent"
            title={translate('generic.playNow')}
            onPress={onGameTilePress({ game: liveStream })}
          />
        ) : (
          <View style={styles.timer}>
            <AnimatedTimerIcon icon={TIMER_ICON} />
          </View>
        )}
        <Text numberOfLines={1} adjustsFontSizeToFit style={styles.text}>
          {isExpired
            ? `${translate('generic.playing')} ${liveStream.currentGame}`
            : `${translate('generic.startsIn')} ${remainingTime}`}
        </Text>
      </View>
    </View>
  );
}

const Separator = () => <View style={styles.separator} />;

const styles = StyleSheet.create({
  list: { paddingHorizontal: HORIZONTAL_PADDING },
  separator: { width: ITEM_GAP },
  card: { gap: ITEM_GAP },
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(10) },
  timer: {
    width: scale(36),
    height: scale(36),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: alpha(AppColors.black, 0.1),
  },
  text: {
    flexShrink: 1,
    maxWidth: scale(220),
    fontSize: scale(14),
    fontWeight: '600',
    color: AppColors.textPrimary,
  },
});
