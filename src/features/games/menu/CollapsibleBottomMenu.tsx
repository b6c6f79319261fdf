/*
 * Lays out the bar beneath a game and the floating button that replaces it. The two are siblings
 * and reach each other through refs in a shared context: the dock item calls hideMenu and showFab,
 * and a tap on the button calls showMenu. The bar starts below its place and springs up after a
 * first delay.
 */
import { use, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SvgXml } from 'react-native-svg';
import { DEFAULT_ANIMATION_DURATION } from '#/constants/animations';
import { translate } from '#/core/translation/i18n';
import { Undock } from '#/icons/pictures';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, GAME_MENU_HEIGHT, scale } from '#/ui/theme/sizes';
import { CustomBottomMenuItems } from './CustomBottomMenuItems';
import { FullscreenFab } from './FullscreenFab';
import { FAB_HEIGHT, FAB_WIDTH } from './menu-config';
import { CollapsibleBottomMenuContext, CollapsibleBottomMenuContextProvider } from './menu-context';

interface Props {
  /**
   * Item names in display order; a name that is not recognised draws nothing and is logged.
   */
  config: readonly string[];
}

/** The bar under a game. Docked, it leaves the whole height to the game, and a small button brings it back. */
export const CollapsibleBottomMenu = ({ config }: Props) => (
  <CollapsibleBottomMenuContextProvider>
    <View style={[StyleSheet.absoluteFill, styles.over]}>
      <FullscreenFab
        label={translate('labels.show')}
        fab={<FABUndockIcon />}
        fabWidth={FAB_WIDTH}
        fabHeight={FAB_HEIGHT}
        fabStyle={styles.fab}
      />
    </View>
    <CustomBottomMenu config={config} />
  </CollapsibleBottomMenuContextProvider>
);

const FABUndockIcon = () => <SvgXml xml={Undock} width={scale(22)} height={scale(22)} />;

/**
 * Distance by which the bar is shifted down, both before its first showing and when docked.
 */
const OUT_OF_SIGHT = 100;
const HIDE_DELAY = 100;
/** How far the bar reaches below its place, so that its spring never shows what is beneath. */
const OVERLAP = scale(15);

function CustomBottomMenu({ config }: Props) {
  const { menuRef } = use(CollapsibleBottomMenuContext);
  const { bottom, left, right } = useSafeAreaInsets();
  // Shifting the bar does not change the layout. Taking it out of display is what gives its height
  // to the game.
  const [isHidden, setIsHidden] = useState(false);
  const hiding = useRef<ReturnType<typeof setTimeout>>(undefined);
  const offset = useSharedValue(OUT_OF_SIGHT);
  const place = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));

  // A pending hide is cancelled first; otherwise showing the bar within 100 ms of docking would
  // end with it hidden. The damping below 1 lets it overshoot, which the overlap covers.
  const showMenu = () => {
    clearTimeout(hiding.current);
    setIsHidden(false);
    offset.set(withSpring(0, { duration: 800, dampingRatio: 0.8 }));
  };
  // The bar leaves the layout after 100 ms, while its spring of 800 ms is still under way, so the
  // game need not wait for the animation.
  const hideMenu = () => {
    offset.set(withSpring(OUT_OF_SIGHT, { duration: 800, dampingRatio: 1 }));
    hiding.current = setTimeout(() => setIsHidden(true), HIDE_DELAY);
  };
  useImperativeHandle(menuRef, () => ({ showMenu, hideMenu }));

  // Lets the mount effect call the current showMenu without listing it as a dependency, which
  // would start the timer again.
  const showAtFirst = useEffectEvent(showMenu);
  useEffect(() => {
    const timer = setTimeout(() => showAtFirst(), DEFAULT_ANIMATION_DURATION);
    // Both timers would otherwise fire after the bar is gone.
    return () => {
      clearTimeout(timer);
      clearTimeout(hiding.current);
    };
  }, []);

  // With scale at 1:1, a bottom inset of 34 gives 34 - 8 + 15 = 41. The bar's negative margin
  // pushes 15 of that out of view, so 26 remain. An inset of 0 gives just the hidden 15.
  const insets = {
    paddingBottom: Math.max(0, bottom - scale(8)) + OVERLAP,
    paddingLeft: left,
    paddingRight: right,
  };
  return (
    <Animated.View testID="GameMenu" style={[styles.bar, insets, place, isHidden && styles.hidden]}>
      <View style={styles.items}>
        <CustomBottomMenuItems config={config} isDocked={isHidden} />
      </View>
    </Animated.View>
  );
}

/**
 * The layer with the button covers the whole area, so box-none is needed to let touches pass to
 * what lies beneath.
 */
const styles = StyleSheet.create({
  over: { pointerEvents: 'box-none', zIndex: 1 },
  fab: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: AppColors.secondary,
  },
  bar: { marginBottom: -OVERLAP, backgroundColor: AppColors.secondary },
  hidden: { display: 'none' },
  items: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scale(16),
    height: GAME_MENU_HEIGHT,
    paddingHorizontal: scale(16),
  },
});
