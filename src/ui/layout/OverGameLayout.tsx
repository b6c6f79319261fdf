import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useOrientation } from '#/ui/theme/orientation';
import { GAME_MENU_HEIGHT, scale } from '#/ui/theme/sizes';

/** What ends at the foot of the screen leaves this much free for the menu of the game. */
export const useGameMenuRoom = () => useSafeAreaInsets().bottom + GAME_MENU_HEIGHT + scale(10);

interface Props {
  testID?: string;
  head: ReactNode;
  /** Scrolls by itself: no page does it over a game. */
  children: ReactNode;
}

/** A head above its lists, or beside them when the phone lies down. */
export function OverGameLayout({ testID, head, children }: Props) {
  const isLandscape = useOrientation() === 'LANDSCAPE';
  const menuRoom = useGameMenuRoom();
  return (
    <View testID={testID} style={[styles.blocks, isLandscape && styles.sideBySide]}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        style={styles.head}
        contentContainerStyle={[styles.block, isLandscape && { paddingBottom: menuRoom }]}
      >
        {head}
      </ScrollView>
      <View style={[styles.block, styles.lists]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  blocks: { flexShrink: 1 },
  sideBySide: { flexDirection: 'row' },
  block: { gap: scale(10), width: scale(290), paddingHorizontal: scale(7), paddingBottom: scale(7) },
  head: { flexGrow: 0, flexShrink: 0 },
  lists: { flexShrink: 1 },
});
