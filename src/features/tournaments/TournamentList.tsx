import { StyleSheet, View } from 'react-native';
import Animated, { FadeInDown, LinearTransition } from 'react-native-reanimated';
import type { PrizeList, TournamentParticipant } from '#/api/platform-layer/gamification-records';
import { translate } from '#/core/translation/i18n';
import { ActivityIndicator } from '#/ui/buttons/ActivityIndicator';
import { Button } from '#/ui/buttons/Button';
import { useGameMenuRoom } from '#/ui/layout/OverGameLayout';
import { AppColors, BrandPalette } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { getPrize, getPrizeRanks, MAX_ITEMS } from './rules';

export interface Question {
  isLoading: boolean;
  isError: boolean;
}

interface Props {
  /** "leaderboard" or "prizes". */
  activeTab: string;
  participants: readonly TournamentParticipant[];
  /** For the rows of the tab: a list that has not come is no empty one. */
  question: Question;
  own?: TournamentParticipant;
  hasUserOptedIn?: boolean;
  isExpanded: boolean;
  /** Over a game, where no page around it scrolls. */
  isScrollable?: boolean;
  prizeList?: PrizeList;
  /** Absent when there is no more. */
  onShowMorePress?: () => void;
}

/** Who is where, or what each rank wins. The player is always on the board. */
export function TournamentList({
  activeTab,
  participants,
  question,
  own,
  hasUserOptedIn = false,
  isExpanded,
  isScrollable = false,
  prizeList,
  onShowMorePress,
}: Props) {
  const paddingBottom = useGameMenuRoom();
  const isLeaderboard = activeTab === 'leaderboard';
  const isOwn = ({ externalUserId }: TournamentParticipant) => externalUserId === own?.externalUserId;

  const rows = isLeaderboard
    ? participants.map((participant, index) => ({
        ...toRow(participant, index + 1),
        isCurrentUser: isOwn(participant),
      }))
    : getPrizeRanks(prizeList)
        .slice(0, isExpanded ? undefined : MAX_ITEMS)
        .map((rank) => ({
          key: String(rank),
          rank,
          name: participants.find(({ position }) => position === rank)?.initials,
          value: getPrize(prizeList, rank),
          isCurrentUser: own?.position === rank,
        }));
  const isPinned =
    own && isLeaderboard && hasUserOptedIn && participants.length > 0 && !participants.some(isOwn);

  if (!rows.length) {
    return (
      <View style={styles.empty}>
        {question.isLoading ? (
          <ActivityIndicator
            accessibilityLabel={translate('labels.loading', 'Loading')}
            size="small"
            color={AppColors.white}
          />
        ) : (
          <Text style={styles.text}>
            {translate(question.isError ? 'errors.somethingWentWrong' : 'tournaments.noParticipants')}
          </Text>
        )}
      </View>
    );
  }
  return (
    <View style={styles.list}>
      <View style={styles.header}>
        <Text style={styles.text}>{translate('tournaments.rank')}</Text>
        <Text style={styles.text}>
          {translate(isLeaderboard ? 'tournaments.points' : 'tournaments.prize')}
        </Text>
      </View>
      {isPinned ? <TournamentListCard {...toRow(own, own.position)} isCurrentUser /> : null}
      {isScrollable ? (
        <Animated.FlatList
          data={rows}
          keyExtractor={({ key }) => key}
          renderItem={({ item: { key, ...row } }) => <TournamentListCard {...row} />}
          itemLayoutAnimation={toNewPlace}
          showsVerticalScrollIndicator={false}
          removeClippedSubviews={false}
          contentContainerStyle={{ paddingBottom }}
        />
      ) : (
        rows.map(({ key, ...row }) => (
          <Animated.View key={key} layout={toNewPlace}>
            <TournamentListCard {...row} />
          </Animated.View>
        ))
      )}
      {onShowMorePress ? (
        <Button size="sm" color="accent" title={translate('labels.showMore')} onPress={onShowMorePress} />
      ) : null}
    </View>
  );
}

const toRow = ({ externalUserId, position, initials, points }: TournamentParticipant, place: number) => ({
  key: externalUserId,
  rank: position === 0 ? '-' : place,
  name: initials,
  value: points ? String(points) : undefined,
});

interface RowProps {
  rank: number | string;
  name?: string;
  value?: string;
  isCurrentUser: boolean;
}

const TournamentListCard = ({ rank, name, value, isCurrentUser }: RowProps) => (
  <Animated.View entering={FadeInDown} style={[styles.row, isCurrentUser && styles.ownRow]}>
    <View style={styles.badge}>
      <Text style={styles.rank}>{rank}</Text>
    </View>
    <Text numberOfLines={1} style={[styles.name, isCurrentUser && styles.ownText]}>
      {isCurrentUser ? translate('labels.me') : name}
    </Text>
    <Text numberOfLines={2} style={[styles.value, isCurrentUser && styles.ownText]}>
      {value}
    </Text>
  </Animated.View>
);

/** Who overtakes somebody is seen to. */
const toNewPlace = LinearTransition.duration(300);

const styles = StyleSheet.create({
  list: { flexShrink: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: scale(38),
  },
  text: { fontSize: scale(13), color: AppColors.white },
  empty: {
    alignItems: 'center',
    padding: scale(16),
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: BrandPalette.black,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(10),
    height: scale(45),
    marginVertical: scale(3),
    paddingHorizontal: scale(8),
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: AppColors.background,
  },
  ownRow: { borderWidth: scale(2), borderColor: AppColors.yellow, backgroundColor: BrandPalette.dark_gray },
  badge: {
    minWidth: scale(28),
    alignItems: 'center',
    paddingVertical: scale(4),
    paddingHorizontal: scale(4),
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: AppColors.primary,
  },
  rank: { fontSize: scale(13), fontWeight: '800' },
  name: { flex: 1, fontSize: scale(14), fontWeight: '600' },
  value: { flexShrink: 1, fontSize: scale(14), fontWeight: '700', textAlign: 'right' },
  ownText: { color: AppColors.white },
});
