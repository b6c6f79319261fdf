import { StyleSheet, View } from 'react-native';
import type { GameRecord } from '#/api/platform-layer/games';
import { getLocalisation } from '#/core/localisation/get-localisation';
import { translate } from '#/core/translation/i18n';
import { selectGameByMobileGameId } from '#/features/games/entry';
import { FALLBACK_IMAGE, GameTile, onGameThumbPress } from '#/features/lobby/entry';
import { Touchable } from '#/ui/buttons/Touchable';
import { ImgIx } from '#/ui/images/ImgIx';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

const TILE = { width: scale(30), height: scale(38) };

/** The game that free spins are for. */
export function FreeSpinsGame({ mobileGameId }: { mobileGameId: string }) {
  const game = selectGameByMobileGameId(mobileGameId);
  return game ? (
    <KnownGame game={game} />
  ) : (
    <View style={styles.row}>
      <ImgIx src={FALLBACK_IMAGE} {...TILE} />
      <Text style={[styles.texts, styles.name]}>{translate('errors.missingGameUrl')}</Text>
    </View>
  );
}

/** The picture alone is too small for a finger. */
function KnownGame({ game }: { game: GameRecord }) {
  const name = getLocalisation(game.localisation ?? {})?.name ?? game.name;
  return (
    <Touchable accessibilityLabel={name} onPress={onGameThumbPress({ game })} style={styles.row}>
      <GameTile game={game} {...TILE} isTouchable={false} showProviderName={false} />
      <View style={styles.texts}>
        <Text style={styles.name}>{name}</Text>
        <Text style={styles.provider}>{game.provider?.name}</Text>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: scale(10) },
  texts: { flex: 1, gap: scale(2) },
  name: { fontSize: scale(14), fontWeight: '600', color: AppColors.textPrimary },
  provider: { fontSize: scale(12), color: AppColors.darkGray },
});
