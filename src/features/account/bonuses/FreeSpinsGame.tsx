import { StyleSheet, View } from 'react-native';
import { getLocalisation } from '#/core/localisation/get-localisation';
import { translate } from '#/core/translation/i18n';
import { selectGameByMobileGameId } from '#/features/games/entry';
import { FALLBACK_IMAGE, GameTile } from '#/features/lobby/entry';
import { ImgIx } from '#/ui/images/ImgIx';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

const TILE = { width: scale(30), height: scale(38) };

/** The game that free spins are for. */
export function FreeSpinsGame({ mobileGameId }: { mobileGameId: string }) {
  const game = selectGameByMobileGameId(mobileGameId);
  return (
    <View style={styles.row}>
      {game ? (
        <GameTile game={game} {...TILE} showProviderName={false} />
      ) : (
        <ImgIx src={FALLBACK_IMAGE} {...TILE} />
      )}
      <View style={styles.texts}>
        <Text style={styles.name}>
          {game
            ? (getLocalisation(game.localisation ?? {})?.name ?? game.name)
            : translate('errors.missingGameUrl')}
        </Text>
        {game?.provider && <Text style={styles.provider}>{game.provider.name}</Text>}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(10) },
  texts: { flex: 1, gap: scale(2) },
  name: { fontSize: scale(14), fontWeight: '600', color: AppColors.textPrimary },
  provider: { fontSize: scale(12), color: AppColors.darkGray },
});
