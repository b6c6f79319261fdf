import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { EventUiModalLabel } from '#/constants/tracking';
import { useCloseOnBack } from '#/core/hooks/use-close-on-back';
import { selectSlideInPanelConfig } from '#/core/remote-config/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { translate } from '#/core/translation/i18n';
import { BrandIcon } from '#/icons/BrandIcon';
import { dispatchTrackingUiModal } from '#/tracking/dispatchers/modals';
import { useDrawerMotion } from '#/ui/animations/use-drawer-motion';
import { Touchable } from '#/ui/buttons/Touchable';
import { DrawerBackdrop } from '#/ui/modals/DrawerBackdrop';
import { lazyScreen } from '#/ui/navigation/lazy-screen';
import { AppColors, BrandPalette } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { PanelTabBar } from './PanelTabBar';
import { getPanelTabs } from './panel-tabs';

/** Nothing of it is loaded before the panel is opened for the first time. */
const SlideInPanelTab = lazyScreen(async () => (await import('./SlideInPanelTab')).SlideInPanelTab);

/** Tournaments, records and raffles over a running game. Closed, it is a button at the edge and no more. */
export function SlideInPanel() {
  const { tabs, first } = getPanelTabs(useAppSelector(selectSlideInPanelConfig));
  const [isOpen, setIsOpen] = useState(false);
  const [chosenTab, setChosenTab] = useState<string>();
  const [activeWidgetIndex, setActiveWidgetIndex] = useState(0);
  const { progress, shouldRenderContent, slideStyle, shadeStyle } = useDrawerMotion(isOpen);
  const { top, left, right } = useSafeAreaInsets();
  const selectedTab = chosenTab ?? first;

  function setOpen(willBeOpen: boolean) {
    if (willBeOpen === isOpen) return;
    setIsOpen(willBeOpen);
    dispatchTrackingUiModal(EventUiModalLabel.SlideInPanel, willBeOpen ? 'Open' : 'Close', {
      panelItem: selectedTab,
    });
  }
  const close = () => setOpen(false);
  // While it is still on its way out, a press lets it go.
  const toggle = () => setOpen(progress.get() === 0);
  function selectTab(key: string) {
    setChosenTab(key);
    setActiveWidgetIndex(0);
  }

  useCloseOnBack(isOpen, close);

  const barStyle = useAnimatedStyle(() => {
    const closed = 1 - progress.get();
    return { transform: [{ translateX: `${100 * closed}%` }, { translateX: -BUTTON_WIDTH * closed }] };
  });
  const chevronStyle = useAnimatedStyle(() => ({
    transform: [{ rotate: `${180 * progress.get()}deg` }],
  }));

  return (
    <View style={[styles.gameArea, { top, left, right }]}>
      {shouldRenderContent && (
        <View style={[StyleSheet.absoluteFill, !isOpen && styles.untouchable]}>
          <Animated.View style={[StyleSheet.absoluteFill, styles.shade, shadeStyle]} />
          <Animated.View style={[styles.content, slideStyle]}>
            <DrawerBackdrop onClose={close} />
            <View testID="SlideInPanel" style={styles.column}>
              <SlideInPanelTab
                selectedTab={selectedTab}
                activeWidgetIndex={activeWidgetIndex}
                setActiveWidgetIndex={setActiveWidgetIndex}
              />
            </View>
          </Animated.View>
        </View>
      )}
      <Animated.View style={[styles.bar, barStyle]}>
        <Touchable
          testID="SlideInPanel-toggle"
          accessibilityLabel={translate(isOpen ? 'labels.close' : 'labels.showMore')}
          aria-expanded={isOpen}
          onPress={toggle}
          style={styles.toggle}
        >
          <Animated.View style={chevronStyle}>
            <BrandIcon name="Chevron-Left" size={HEIGHT / 2} color={AppColors.black} />
          </Animated.View>
        </Touchable>
        {shouldRenderContent && <PanelTabBar tabs={tabs} selectedTab={selectedTab} onSelect={selectTab} />}
      </Animated.View>
    </View>
  );
}

const HEIGHT = scale(48);
const BUTTON_WIDTH = scale(40);

const styles = StyleSheet.create({
  /** Cut off at its edges, so that nothing slides over a notch; touches beside the panel go to the game. */
  gameArea: { position: 'absolute', bottom: 0, overflow: 'hidden', pointerEvents: 'box-none' },
  untouchable: { pointerEvents: 'none' },
  shade: { backgroundColor: AppColors.overlay },
  content: { flex: 1, flexDirection: 'row', marginTop: HEIGHT },
  column: { maxWidth: '90%', alignItems: 'center', backgroundColor: BrandPalette.dark_gray },
  bar: {
    position: 'absolute',
    top: 0,
    width: '100%',
    height: HEIGHT,
    flexDirection: 'row',
    pointerEvents: 'box-none',
  },
  toggle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: BUTTON_WIDTH,
    height: HEIGHT,
    borderTopLeftRadius: DEFAULT_BORDER_RADIUS,
    borderBottomLeftRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: AppColors.primary,
  },
});
