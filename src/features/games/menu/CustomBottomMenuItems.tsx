/*
 * Draws the bar's items in the configured order and adapts them to the room there is. The
 * jackpot's state and the orientation decide whether the deposit button is compact and whether the
 * dock item appears. Docking runs through shared refs: this item hides the bar and calls up the
 * floating button, which later brings both back.
 */
import { use, useEffect, useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withSpring } from 'react-native-reanimated';
import { SvgXml } from 'react-native-svg';
import { CASHIER_MODE, CashierButtonVariant } from '#/constants/payments';
import { getLogger } from '#/core/logger/logger';
import { drawerController } from '#/core/navigation/drawer-controller';
import { useNavigation } from '#/core/navigation/use-navigation';
import { translate } from '#/core/translation/i18n';
import { CashierButton, withDpWdAvailabilityCheck } from '#/features/cashier/entry';
import { JackpotButton, useThrillTech } from '#/features/jackpots/entry';
import { BrandIcon } from '#/icons/BrandIcon';
import { Dock } from '#/icons/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { BrandPalette } from '#/ui/theme/colors';
import { useOrientation } from '#/ui/theme/orientation';
import { scale } from '#/ui/theme/sizes';
import { BottomNavigationItem } from './menu-config';
import { CollapsibleBottomMenuContext } from './menu-context';

const ICON_COLOR = BrandPalette.white;
/**
 * Milliseconds by which the dock icon's return lags behind the bar's.
 */
const DOCK_DELAY = 200;
/** Makes the icons as large as a finger without pushing the others aside. */
const REACH = scale(12);

interface Props {
  config: readonly string[];
  /**
   * True once the bar has left the display.
   */
  isDocked?: boolean;
}

/** The operator's choice of items in the operator's order. */
export function CustomBottomMenuItems({ config, isDocked }: Props) {
  // A lost connection removes the jackpot only for players who have not opted in: opted in and
  // lost still shows it, not opted in and lost does not.
  const { isGameUIVisible, isOptedIn, isLost } = useThrillTech();
  const isPortrait = useOrientation() === 'PORTRAIT';
  // The connection rests in the lobby. Its place is kept meanwhile, or the items would move under the finger.
  const isJackpotShown = isGameUIVisible && (isOptedIn || !isLost);
  // The jackpot leaves no room for all upright.
  const isCrowded = isJackpotShown && isPortrait;

  // Called as a plain function, not rendered as a component, so the caller sees a false result and
  // can leave out the wrapper as well. An unknown item returns an element and therefore keeps an
  // empty wrapper.
  const draw = (item: string) => {
    switch (item) {
      case BottomNavigationItem.Back:
        return <CustomBottomBackItem />;
      case BottomNavigationItem.ThrillTech:
        // Unmounted while docked, although its share in the crowding stays, so the other items do
        // not change with docking.
        return isJackpotShown && !isDocked && <JackpotButton />;
      case BottomNavigationItem.QuickDeposit:
        return <CustomBottomQuickDepositItem isCompact={isCrowded} />;
      case BottomNavigationItem.Dock:
        // In portrait with the jackpot shown there is no dock item, hence no way to dock the bar
        // from here; turning the device brings it back.
        return !isCrowded && <CustomBottomDockItem />;
      case BottomNavigationItem.More:
        return <CustomBottomDrawerItem />;
      default:
        return <InvalidItem item={item} />;
    }
  };
  return config.map((item, position) => {
    const drawn = draw(item);
    return (
      drawn && (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: an item may stand there twice.
          key={position}
          style={item === BottomNavigationItem.QuickDeposit ? styles.wide : styles.item}
        >
          {drawn}
        </View>
      )
    );
  });
}

function CustomBottomBackItem() {
  const navigation = useNavigation();
  return (
    <Touchable accessibilityLabel={translate('labels.back')} onPress={navigation.goBack} hitSlop={REACH}>
      <BrandIcon name="Arrow-Left" color={ICON_COLOR} />
    </Touchable>
  );
}

/**
 * Wrapped once, outside rendering. Wrapping inside a component would create a new type on each
 * render and remount the button.
 */
const CheckedCashierButton = withDpWdAvailabilityCheck(CashierButton, { mode: CASHIER_MODE.DEPOSIT });
const CustomBottomQuickDepositItem = ({ isCompact }: { isCompact: boolean }) => (
  <CheckedCashierButton variant={isCompact ? CashierButtonVariant.Compact : CashierButtonVariant.Default} />
);

function CustomBottomDockItem() {
  const { menuRef, dockRef, fabRef } = use(CollapsibleBottomMenuContext);
  const size = useSharedValue(1);
  const look = useAnimatedStyle(() => ({ transform: [{ scale: size.get() }] }));
  // The icon has shrunk to nothing by the time the bar is docked, and the bar stays mounted, so
  // something has to restore its size when the bar returns. The floating button calls this right
  // after showMenu.
  useImperativeHandle(dockRef, () => ({
    showDock: () => size.set(withDelay(DOCK_DELAY, withSpring(1))),
  }));

  // Starts three independent animations: the icon shrinks, the bar slides away and the floating
  // button grows. The optional calls let docking go on when a partner is not mounted.
  const dock = () => {
    size.set(withSpring(0));
    menuRef.current?.hideMenu();
    fabRef.current?.showFab();
  };
  return (
    <Touchable
      testID="GameMenu-dock"
      accessibilityLabel={translate('labels.hide')}
      onPress={dock}
      hitSlop={REACH}
    >
      <Animated.View style={look}>
        <SvgXml xml={Dock} width={scale(24)} height={scale(24)} />
      </Animated.View>
    </Touchable>
  );
}

const CustomBottomDrawerItem = () => (
  <Touchable
    testID="GameMenu-more"
    accessibilityLabel={translate('navigation.more')}
    onPress={drawerController.toggle}
    hitSlop={REACH}
  >
    <BrandIcon name="Hamburger" color={ICON_COLOR} />
  </Touchable>
);

/**
 * A component so that the warning can sit in an effect: it is logged when the item appears or
 * changes, not on every redraw of the bar.
 */
function InvalidItem({ item }: { item: string }) {
  useEffect(() => getLogger().warn('[CustomBottomMenuItems] - Invalid item', { item }), [item]);
  return null;
}

/**
 * The deposit button takes the spare width, while the others may shrink to make room for it.
 */
const styles = StyleSheet.create({
  item: { flexShrink: 1 },
  wide: { flexGrow: 1, alignItems: 'center', marginHorizontal: scale(8) },
});
