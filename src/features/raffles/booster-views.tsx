import { parseISO } from 'date-fns';
import { StyleSheet, View } from 'react-native';
import type { GameRecord } from '#/api/platform-layer/games';
import type { RaffleBooster } from '#/api/platform-layer/gamification-records';
import { GAME_THMB_SECTION } from '#/constants/games';
import { getLogger } from '#/core/logger/logger';
import { RootNavigation } from '#/core/navigation/root-navigation';
import { useRaffleConfig } from '#/core/static-config/hooks';
import { getTranslationsByKey, translate, translateServed } from '#/core/translation/i18n';
import { isValidDateString } from '#/core/utils/dates';
import { withFontScaleFactor } from '#/core/utils/font-scale';
import { urlSafe } from '#/core/utils/strings';
import { useGamesList } from '#/features/games/entry';
import { FALLBACK_IMAGE, HorizontalGamesList } from '#/features/lobby/entry';
import { Button } from '#/ui/buttons/Button';
import { CoveringImage } from '#/ui/cards/CardThumbnail';
import { stripHtml } from '#/ui/html/strip-html';
import { SECTION_INSET } from '#/ui/sections/section-sizes';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { getBoosterGames } from './booster-games';
import { getBoosterOperator } from './boosters';

const ROW_OF_GAMES = 3;

const openCasino = () => RootNavigation.navigate('TabStack', { screen: 'CasinoTab' });

export function BoosterGames({ booster }: { booster: RaffleBooster }) {
  const games = getBoosterGames(useGamesList() ?? [], booster);
  return (
    <View>
      <BoosterHeader booster={booster} games={games} />
      <HorizontalGamesList games={games} meta={{ source: GAME_THMB_SECTION.RAFFLE_BOOSTER }} />
      <ActiveTimeLabel booster={booster} />
    </View>
  );
}

export function AllGames({ booster }: { booster: RaffleBooster }) {
  const { data, isLoading } = useRaffleConfig();
  return (
    <View>
      <BoosterHeader booster={booster} />
      <View style={styles.box}>
        {!isLoading && <CoveringImage src={data?.games?.all?.background?.src || FALLBACK_IMAGE} />}
        <Button size="sm" title={translate('labels.anyGame')} onPress={openCasino} />
      </View>
      <ActiveTimeLabel booster={booster} />
    </View>
  );
}

interface HeaderProps {
  booster: RaffleBooster;
  /** Absent for all games. */
  games?: readonly GameRecord[];
}

function BoosterHeader({ booster, games }: HeaderProps) {
  const { target, operator } = getBoosterOperator(booster);
  const sentence = translateServed(`raffles.template.${urlSafe(booster.applyTo)}`, { target, operator });
  const seeAll = () =>
    games
      ? RootNavigation.navigate('GamesModal', { title: translate('games.all'), games: [...games] })
      : openCasino();
  return (
    <View style={styles.header}>
      <View style={styles.badge}>
        <Text style={styles.operator}>{operator}</Text>
      </View>
      <Text style={styles.sentence}>{stripHtml(sentence)}</Text>
      {!games || games.length > ROW_OF_GAMES ? (
        <Button size="sm" color="secondary" title={translate('labels.seeAll')} onPress={seeAll} />
      ) : null}
    </View>
  );
}

function ActiveTimeLabel({ booster: { start, end } }: { booster: RaffleBooster }) {
  if (!end || !isValidDateString(start) || !isValidDateString(end)) return null;
  if (!getTranslationsByKey('raffles.booster.activeTimeLabel')) {
    getLogger().warnOnce('Error in ActiveTimeLabel translation');
    return null;
  }
  const dates = {
    startDate: parseISO(start).toLocaleDateString(),
    endDate: parseISO(end).toLocaleDateString(),
  };
  return (
    <View style={styles.time}>
      <Text style={styles.timeText}>{translate('raffles.booster.activeTimeLabel', dates)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    // A large text leaves the button no room beside the sentence.
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: scale(8),
    marginHorizontal: SECTION_INSET,
    marginBottom: scale(10),
  },
  badge: {
    paddingHorizontal: scale(8),
    paddingVertical: scale(5),
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: AppColors.primary,
  },
  operator: { fontSize: scale(14), fontWeight: '800' },
  sentence: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: withFontScaleFactor(scale(110), 1),
    fontSize: scale(14),
    lineHeight: scale(18),
    fontWeight: '600',
  },
  box: {
    height: scale(115),
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    marginHorizontal: SECTION_INSET,
    marginBottom: scale(13),
    borderRadius: DEFAULT_BORDER_RADIUS,
  },
  time: {
    alignSelf: 'flex-start',
    marginHorizontal: SECTION_INSET,
    paddingHorizontal: scale(10),
    paddingVertical: scale(4),
    borderRadius: scale(20),
    backgroundColor: AppColors.lightGray,
  },
  timeText: { fontSize: scale(12), color: AppColors.darkGray },
});
