import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { LinearTransition } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { GameRecord } from '#/api/platform-layer/games';
import { selectIsLoggedIn } from '#/core/auth/selectors';
import { useAppState } from '#/core/hooks/use-app-state';
import { getLogger } from '#/core/logger/logger';
import { useNavigation } from '#/core/navigation/use-navigation';
import { selectLiveSpinsConfig } from '#/core/remote-config/selectors';
import { useAppSelector } from '#/core/store/hooks';
import type { LiveStream } from '#/core/store/live-streams';
import { useJackpotGame } from '#/features/jackpots/entry';
import { useGameSessionTracking } from '#/features/limits/entry';
import { SystemBars } from '#/platform/system-bars';
import { WebView } from '#/platform/web-view';
import type { PageFailure } from '#/platform/web-view/types';
import { withEnteringAnimation } from '#/ui/animations/with-animation';
import { ErrorScreen } from '#/ui/errors/ErrorScreen';
import { Loader } from '#/ui/loader/Loader';
import { TabBarOffset } from '#/ui/navigation/TabBarOffset';
import { AppColors } from '#/ui/theme/colors';
import { useOrientation } from '#/ui/theme/orientation';
import { checkIfLiveStream } from '../catalogue/tile-image';
import { withPlayGates } from '../gates/with-play-gates';
import { getGameExitEventInterceptor } from '../launch/exit-script';
import {
  type BaseError,
  GameLoadError,
  genericGameLoadError,
  isLimitReached,
  MissingGameError,
} from '../launch/game-errors';
import { getLobbyUrl } from '../launch/launch-url';
import { useGameLaunchSource } from '../launch/use-game-launch-source';
import { useSingleExit } from '../launch/use-single-exit';
import { GameOverlays } from './GameOverlays';
import { GameplayLimitReachedScreen } from './GameplayLimitReachedScreen';
import {
  useForgottenRedirect,
  useFreeOrientation,
  useGameRunningFlag,
  useHiddenTabBar,
  useLastPlayedRefresh,
  useRefreshAfterPlay,
} from './game-screen-effects';
import { findWayOut } from './way-out';

interface Props {
  route: { params?: { game?: GameRecord | LiveStream; lobbyName?: string } };
}

export const GameScreen = withPlayGates(OpenGameScreen);

function OpenGameScreen({ route }: Props) {
  const { game, lobbyName } = route.params ?? {};
  const streamsSlug = useAppSelector(selectLiveSpinsConfig)?.liveSpinsSlug;
  const { slug, mobileGameId, gameStreamId, type } = (game ?? {}) as Partial<GameRecord & LiveStream>;
  const gameId = mobileGameId || gameStreamId;
  const launchedSlug = (checkIfLiveStream(type) ? streamsSlug : slug) ?? '';
  // Search opens another game in the same place: nothing of the last one may stay.
  return <Game key={`${launchedSlug} ${gameId}`} slug={launchedSlug} gameId={gameId} lobbyName={lobbyName} />;
}

function Game({ slug, gameId, lobbyName }: { slug: string; gameId?: string; lobbyName?: string }) {
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const [hasEnded, setHasEnded] = useState(false);
  const { source, error, queryError, relaunch } = useGameLaunchSource(slug, lobbyName);
  const [isPageLoading, setIsPageLoading] = useState(true);
  const [failure, setFailure] = useState<BaseError>();
  const exit = useSingleExit();
  const { goBack, replace } = useNavigation();
  const insets = useSafeAreaInsets();
  const lobbyUrl = getLobbyUrl(lobbyName);

  useLastPlayedRefresh(source);
  useFreeOrientation();
  useHiddenTabBar(isLoggedIn);
  useGameRunningFlag(gameId);
  useJackpotGame(gameId);
  useRefreshAfterPlay();
  useForgottenRedirect(!isLoggedIn);
  useGameSessionTracking({ gameId, hasGameSessionStarted: !isPageLoading && !failure });

  const isSeen = useAppState().appState === 'active';
  const openAgain = useEffectEvent(() => {
    setHasEnded(false);
    relaunch();
  });
  useEffect(() => {
    if (hasEnded && isSeen) openAgain();
  }, [hasEnded, isSeen]);

  if (failure || error || !slug) {
    return withEnteringAnimation(
      isLimitReached(queryError) ? (
        <GameplayLimitReachedScreen />
      ) : (
        <ErrorScreen testID="GameError" error={error ?? failure ?? new MissingGameError()} />
      ),
    );
  }

  function shouldLoad(url: string): boolean {
    const way = findWayOut(url, lobbyUrl);
    if (!way) return true;
    if (way === 'error') setFailure(new MissingGameError());
    else if (way === 'back') exit(goBack);
    else if (way !== 'nowhere') exit(() => replace(way.to));
    return false;
  }

  function onFailure(event: PageFailure): void {
    getLogger().error(new GameLoadError('Game loading error'), { event });
    const { hasCrashed } = event;
    if (hasCrashed === false && !isPageLoading) {
      // The phone needed the memory of a game that ran. A new one is launched as soon as the player is there to see it.
      setHasEnded(true);
      setIsPageLoading(true);
    } else setFailure(hasCrashed === undefined ? new MissingGameError() : genericGameLoadError());
  }

  const { left, right, top } = insets;
  return (
    <View style={styles.screen}>
      <View style={[styles.screen, { paddingLeft: left, paddingRight: right, paddingTop: top }]}>
        {source && !hasEnded && (
          <Animated.View layout={LinearTransition.duration(500)} style={styles.screen}>
            <WebView
              testID="GamePage"
              source={source}
              scriptBeforeContent={getGameExitEventInterceptor(lobbyUrl)}
              mediaNeedsAction
              shouldLoad={({ url }) => shouldLoad(url)}
              onLoadEnd={() => setIsPageLoading(false)}
              onFailure={onFailure}
            />
          </Animated.View>
        )}
        {isPageLoading && <Loader absolute color={AppColors.white} />}
      </View>
      {isLoggedIn && <GameOverlays />}
      {!isLoggedIn && <TabBarOffset backgroundColor={AppColors.darkGray} />}
      <GameSystemBars isPageLoading={isPageLoading} />
    </View>
  );
}

const lightBars = { statusBar: 'light', navigationBar: 'light' } as const;

/** The phone's own buttons go once the game is there, and do not come back for it. */
function GameSystemBars({ isPageLoading }: { isPageLoading: boolean }) {
  const isLandscape = useOrientation() === 'LANDSCAPE';
  const { appState } = useAppState();
  const isSeen = useIsFocused() && appState === 'active';
  const [isNavigationBarHidden, setIsNavigationBarHidden] = useState(false);
  useEffect(() => {
    if (!isPageLoading && isSeen) setIsNavigationBarHidden(true);
  }, [isPageLoading, isSeen]);
  return (
    <SystemBars style={lightBars} hidden={{ navigationBar: isNavigationBarHidden, statusBar: isLandscape }} />
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: AppColors.black } });
