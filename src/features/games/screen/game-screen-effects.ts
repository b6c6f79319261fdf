import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useDashboardNotificationsAvailability } from '#/api/platform-layer/use-dashboard-notifications-availability';
import { OstrixWebsocketService } from '#/api/sockets/platform-layer/service';
import { setInitialRedirect, setIsGameRunning, setTabBarHidden } from '#/core/app-slice/slice';
import { useNavigation } from '#/core/navigation/use-navigation';
import { ostrixlayerApi, vedidavurEvorurodiBoApi } from '#/core/requests/caches';
import { useAppDispatch } from '#/core/store/hooks';
import { voidFn } from '#/core/utils/timing';
import { lockPortrait, unlockOrientation } from '#/platform/orientation';

const LAST_PLAYED_DELAY = 3000;

/** Once a game runs, the layer lists it among the games played last. */
export function useLastPlayedRefresh(source: unknown): void {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (!source) return;
    const timer = setTimeout(
      () => dispatch(ostrixlayerApi.util.invalidateTags(['LAST_PLAYED_GAMES'])),
      LAST_PLAYED_DELAY,
    );
    return () => clearTimeout(timer);
  }, [source]);
}

/** Games may lie down; the rest of the app stands upright. */
export function useFreeOrientation(): void {
  const navigation = useNavigation();
  useEffect(() => {
    const stack = navigation.getParent();
    stack?.setOptions({ orientation: 'default' });
    unlockOrientation().catch(voidFn);
    return () => {
      stack?.setOptions({ orientation: 'portrait' });
      lockPortrait().catch(voidFn);
    };
  }, []);
}

export function useHiddenTabBar(isHidden: boolean): void {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(setTabBarHidden(isHidden));
    return () => {
      dispatch(setTabBarHidden(false));
    };
  }, [isHidden]);
}

export function useGameRunningFlag(gameId: string | undefined): void {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (!gameId) return;
    dispatch(setIsGameRunning(true));
    return () => {
      dispatch(setIsGameRunning(false));
    };
  }, [gameId]);
}

/** Playing changes what the player has been told and what their bonuses are worth. */
export function useRefreshAfterPlay(): void {
  const dispatch = useAppDispatch();
  const isNotified = useDashboardNotificationsAvailability();
  const askForNotifications = useEffectEvent(() => {
    if (isNotified) OstrixWebsocketService.getInstance().emitNotificationPing();
  });
  useEffect(() => () => askForNotifications(), []);
  useOnLeft(() => dispatch(vedidavurEvorurodiBoApi.util.invalidateTags(['ACTIVE_BONUS_LIST'])));
}

/** A visitor who goes elsewhere than to another game no longer wants what they would have been led to. */
export function useForgottenRedirect(isVisitor: boolean): void {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  useOnLeft(() => {
    const { history } = navigation.getState() ?? {};
    const { key } = (history?.at(-1) ?? {}) as { key?: string };
    if (isVisitor && !key?.startsWith('GameScreen')) dispatch(setInitialRedirect(null));
  });
}

/** When another screen comes before the game, and when the game closes. */
function useOnLeft(callback: () => void): void {
  const isFocused = useIsFocused();
  const onLeft = useEffectEvent(callback);
  useEffect(() => (isFocused ? () => onLeft() : undefined), [isFocused]);
}
