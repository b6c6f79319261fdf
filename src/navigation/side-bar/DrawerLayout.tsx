import { type ReactNode, useEffect, useState } from 'react';
import { BackHandler, StyleSheet, View } from 'react-native';
import SlidingDrawer, {
  DrawerKeyboardDismissMode,
  DrawerLockMode,
  DrawerPosition,
  DrawerState,
} from 'react-native-gesture-handler/ReanimatedDrawerLayout';
import { drawerController } from '#/core/navigation/drawer-controller';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { concealed } from './concealed';
import { SideBar } from './SideBar';

/** Holds the side bar beside the right edge of its content, over which it slides. */
export function DrawerLayout({ children }: { children: ReactNode }) {
  const [isOpen, setIsOpen] = useState(drawerController.isOpen);
  const [isInSight, setIsInSight] = useState(isOpen);
  useBackToClose(isOpen);

  const onStateChanged = (state: DrawerState, willShow: boolean) => {
    if (state === DrawerState.SETTLING) drawerController.isOpen = willShow;
    setIsInSight(state !== DrawerState.IDLE || willShow);
  };

  return (
    <SlidingDrawer
      ref={drawerController.drawerRef}
      drawerWidth={scale(220)}
      drawerPosition={DrawerPosition.RIGHT}
      // It opens by its buttons alone: the screen's edge belongs to the system's back gesture.
      drawerLockMode={isOpen ? DrawerLockMode.UNLOCKED : DrawerLockMode.LOCKED_CLOSED}
      keyboardDismissMode={DrawerKeyboardDismissMode.ON_DRAG}
      overlayColor={AppColors.overlay}
      onDrawerOpen={() => setIsOpen(true)}
      onDrawerClose={() => setIsOpen(false)}
      onDrawerStateChanged={onStateChanged}
      renderNavigationView={() => (
        <View aria-hidden={!isInSight} style={[styles.fill, !isInSight && concealed]}>
          <SideBar />
        </View>
      )}
    >
      <View aria-hidden={isInSight} style={styles.fill}>
        {children}
      </View>
      {/* A touch beside the open side bar only closes it. */}
      {isInSight && <View style={StyleSheet.absoluteFill} />}
    </SlidingDrawer>
  );
}

function useBackToClose(isOpen: boolean): void {
  useEffect(() => {
    if (!isOpen) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      drawerController.close();
      return true;
    });
    return () => subscription.remove();
  }, [isOpen]);
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
