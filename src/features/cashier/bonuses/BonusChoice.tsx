/*
 * Lists the bonuses as one radio group, with the choice of no bonus at the top. It keeps no state:
 * the caller holds the selection, and a press on a tile only reports it through onSelect.
 */
import { StyleSheet, View } from 'react-native';
import type { Bonus } from '#/api/platform-layer/bonus';
import { ContentBoundary } from '#/ui/errors/ContentBoundary';
import { scale } from '#/ui/theme/sizes';
import { BonusTile } from './BonusTile';
import { NoBonusTile } from './NoBonusTile';
import { useWalletConfig } from './use-wallet-config';

interface Props {
  /**
   * While this is undefined, only the tile for no bonus shows.
   */
  bonuses: readonly Bonus[] | undefined;
  /**
   * Compared by id and not as an object, so a bonus that came from another screen still marks its
   * tile in a freshly loaded list.
   */
  selected: Bonus | undefined;
  /** Called with nothing for no bonus. */
  onSelect: (bonus: Bonus | undefined) => void;
}

/** With which bonus, if any, the player wants to deposit. */
export function BonusChoice({ bonuses, selected, onSelect }: Props) {
  // Read once here and handed to the tiles, which know nothing of the config.
  const fallbackImage = useWalletConfig()?.bonus_fallback_image?.src;
  return (
    <View accessibilityRole="radiogroup" style={styles.list}>
      <NoBonusTile isChecked={!selected} onSelectBonus={() => onSelect(undefined)} />
      {bonuses?.map((bonus) => (
        <ContentBoundary key={bonus.id} name={`bonus ${bonus.id}`}>
          <BonusTile
            bonus={bonus}
            isSelected={bonus.id === selected?.id}
            onSelectBonus={onSelect}
            fallbackImage={fallbackImage}
          />
        </ContentBoundary>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: scale(7) } });
