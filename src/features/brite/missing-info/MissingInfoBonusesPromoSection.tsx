import { StyleSheet, View } from 'react-native';
import type { Bonus } from '#/api/platform-layer/bonus';
import { BonusTile, NoBonusTile, useWalletConfig } from '#/features/cashier/entry';
import { scale } from '#/ui/theme/sizes';

interface Props {
  bonus: Bonus;
  /** Absent until the player has chosen. */
  isBonusSelected: boolean | undefined;
  handleBonusSelection: (isBonusSelected: boolean) => void;
}

/** The welcome offer is kept or given up for good, so neither is chosen beforehand. */
export function MissingInfoBonusesPromoSection({ bonus, isBonusSelected, handleBonusSelection }: Props) {
  const fallbackImage = useWalletConfig()?.bonus_fallback_image?.src;
  return (
    <View accessibilityRole="radiogroup" style={styles.tiles}>
      <NoBonusTile isChecked={isBonusSelected === false} onSelectBonus={() => handleBonusSelection(false)} />
      <BonusTile
        bonus={bonus}
        isSelected={isBonusSelected === true}
        onSelectBonus={() => handleBonusSelection(true)}
        fallbackImage={fallbackImage}
      />
    </View>
  );
}

const styles = StyleSheet.create({ tiles: { gap: scale(10) } });
