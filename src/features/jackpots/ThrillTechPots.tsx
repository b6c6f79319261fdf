import { StyleSheet, View } from 'react-native';
import { AppColors, alpha } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { PotAmount } from './JackpotAmount';
import { getPotName } from './notices';
import { usePotIds } from './pots';
import { ThrillTechDisplayVariant } from './vocabulary';

/** All pots with what they hold now. */
export function ThrillTechPots({
  variant = ThrillTechDisplayVariant.Default,
}: {
  variant?: ThrillTechDisplayVariant;
}) {
  const isInGame = variant === ThrillTechDisplayVariant.Game;
  return (
    <View style={styles.list}>
      {usePotIds().map((id, index) => {
        const isFirst = index === 0;
        const isLarge = isFirst && !isInGame;
        return (
          <View
            key={id}
            style={[styles.row, isInGame && styles.inGame, isFirst && styles.first, isLarge && styles.large]}
          >
            <Text style={[styles.name, isLarge && styles.largeName]}>{getPotName(id)}</Text>
            <PotAmount
              potId={id}
              style={isLarge && styles.largeAmount}
              symbolStyle={isLarge && styles.largeName}
            />
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { alignSelf: 'stretch', gap: scale(4) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: scale(8),
    paddingHorizontal: scale(15),
    paddingVertical: scale(11),
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: alpha(AppColors.main, 0.3),
  },
  inGame: { backgroundColor: AppColors.main },
  first: { paddingVertical: scale(15) },
  large: { flexDirection: 'column', justifyContent: 'center', gap: scale(2) },
  name: { fontSize: scale(13), color: AppColors.white },
  largeName: { fontSize: scale(15) },
  largeAmount: { fontSize: scale(22), lineHeight: scale(25) },
});
