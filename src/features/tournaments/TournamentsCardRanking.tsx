import { StyleSheet, View } from 'react-native';
import type { PrizeList, TournamentParticipant } from '#/api/platform-layer/gamification-records';
import { translate } from '#/core/translation/i18n';
import { AppColors, alpha } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { getPrize } from './rules';

interface Props {
  players: readonly TournamentParticipant[];
  prizeList?: PrizeList;
}

/** The first three, and what they would win. */
export function TournamentsCardRanking({ players, prizeList }: Props) {
  const first = players.slice(0, 3);
  const columns = [
    {
      title: translate('tournaments.rank'),
      lines: first.map(({ position, initials = '' }) => `${position}. ${initials}`),
    },
    { title: translate('tournaments.points'), lines: first.map(({ points = 0 }) => String(points)) },
    {
      title: translate('tournaments.prize'),
      lines: first.map(({ position }) => getPrize(prizeList, position) ?? ''),
    },
  ];
  return (
    <View style={styles.ranking}>
      {columns.map(({ title, lines }) => (
        <View key={title} style={styles.column}>
          <Text numberOfLines={1} adjustsFontSizeToFit style={styles.label}>
            {title}
          </Text>
          {lines.map((line, place) => (
            <Text
              key={first[place]?.externalUserId}
              numberOfLines={1}
              adjustsFontSizeToFit
              maxFontSizeMultiplier={1.2}
              style={styles.value}
            >
              {line}
            </Text>
          ))}
        </View>
      ))}
    </View>
  );
}

/** A value under its name; without a value there is neither. */
export const Fact = ({ label, value }: { label: string; value?: string }) =>
  value ? (
    <View style={styles.fact}>
      <Text numberOfLines={1} adjustsFontSizeToFit style={styles.label}>
        {label}
      </Text>
      <Text numberOfLines={1} adjustsFontSizeToFit style={styles.value}>
        {value}
      </Text>
    </View>
  ) : null;

const styles = StyleSheet.create({
  ranking: { flex: 1, flexDirection: 'row', gap: scale(6) },
  column: { flex: 1 },
  fact: { flexShrink: 1 },
  label: { fontSize: scale(10), lineHeight: scale(14), color: alpha(AppColors.white, 0.7) },
  value: { fontSize: scale(12), lineHeight: scale(16), fontWeight: '700', color: AppColors.white },
});
