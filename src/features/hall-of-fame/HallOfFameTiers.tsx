/*
 * Draws one tab per tier and reports the index of the pressed one. It keeps no state: the parent
 * holds the active index and passes it back, which moves the highlight. Without tiers it renders
 * nothing.
 */
import { StyleSheet, View } from 'react-native';
import type { HallOfFameTier } from '#/api/platform-layer/gamification-records';
import { ELEMENT_ID } from '#/constants/tracking';
import { trackElement } from '#/core/events/track-element';
import { getLocalisation } from '#/core/localisation/get-localisation';
import { Touchable } from '#/ui/buttons/Touchable';
import { AppColors, alpha } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

interface Props {
  tiers?: readonly HallOfFameTier[];
  /** Index of the one whose leaders are shown. */
  activeTier: number;
  /**
   * Gets the position in tiers, not the tier's id, so the parent has to index the same array.
   */
  onPress: (index: number) => void;
}

/** The groups that a hall of fame ranks apart, such as small and large stakes. */
export const HallOfFameTiers = ({ tiers = [], activeTier, onPress }: Props) =>
  tiers.length > 0 ? (
    <View accessibilityRole="tablist" style={styles.row}>
      {tiers.map(({ id, localisation }, index) => {
        // A tier without texts still gets its tab, only a blank one, so that the tabs and the
        // indices stay in step.
        const { name, description } = (localisation && getLocalisation(localisation)) ?? {};
        const isActive = index === activeTier;
        const press = () => {
          onPress(index);
          trackElement('', ELEMENT_ID.HOF_TIER);
        };
        // The active tab is disabled, so pressing it neither records an event nor reaches the
        // parent, where it would collapse an expanded list and scroll it to the top.
        return (
          <Touchable
            key={id}
            accessibilityRole="tab"
            aria-selected={isActive}
            disabled={isActive}
            onPress={press}
            style={[styles.tab, isActive && styles.active]}
          >
            {name ? (
              <Text numberOfLines={1} adjustsFontSizeToFit style={styles.name}>
                {name}
              </Text>
            ) : null}
            {description ? (
              <Text numberOfLines={1} adjustsFontSizeToFit style={styles.description}>
                {description}
              </Text>
            ) : null}
          </Touchable>
        );
      })}
    </View>
  ) : null;

/**
 * Tabs share the width equally and have a fixed height. A name line of 19 and a description line
 * of 15 make 34 of the 55 units, so a tab with only one of them is as tall as its neighbours.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    borderWidth: scale(2),
    borderRadius: DEFAULT_BORDER_RADIUS,
    borderColor: AppColors.gamificationItemBackground,
    backgroundColor: AppColors.gamificationItemBackground,
  },
  tab: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    height: scale(55),
    paddingHorizontal: scale(6),
    borderRadius: DEFAULT_BORDER_RADIUS,
  },
  active: { backgroundColor: alpha(AppColors.white, 0.2) },
  name: { fontSize: scale(14), lineHeight: scale(19), fontWeight: '700', color: AppColors.white },
  description: { fontSize: scale(11), lineHeight: scale(15), color: alpha(AppColors.white, 0.8) },
});
