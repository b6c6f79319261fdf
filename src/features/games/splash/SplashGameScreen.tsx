import { useEffect, useState } from 'react';
import { useGetSplashGamesLaunchInfo } from '#/api/platform-layer/use-gamification';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { RootNavigation } from '#/core/navigation/root-navigation';
import { selectSplashGameNavigationApiCallTimeout } from '#/core/remote-config/selectors';
import { service } from '#/core/services';
import { getState } from '#/core/store/store';
import { WebView } from '#/platform/web-view';
import type { LoadRequest } from '#/platform/web-view/types';
import { ErrorScreen } from '#/ui/errors/ErrorScreen';
import { Loader } from '#/ui/loader/Loader';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { AppColors } from '#/ui/theme/colors';
import { withPlayGates } from '../gates/with-play-gates';
import { getExitScript } from '../launch/exit-script';
import { useSingleExit } from '../launch/use-single-exit';
import { callNavigationBackup, followTarget, splashGameNavigationSignal } from './navigation-target';

type Id = number | string;

/** Addresses by which the page talks to the app. */
const ENDED = 'event://navigation';
const CLOSED = 'event://close';

const exitScript = getExitScript({ finalAction: ENDED, close: CLOSED, closeGame: CLOSED, gameClose: CLOSED });

export const SplashGameScreen = withPlayGates(OpenSplashGameScreen);

/** A short game that the player was given; at its end it leads to what was won. */
function OpenSplashGameScreen({ route }: { route: { params?: { id?: Id } } }) {
  const id = route.params?.id;
  const { launchUrl, error } = useSplashGameLaunchUrl(id);
  const [hasFailed, setHasFailed] = useState(false);
  const [isLoaded, setIsLoaded] = useState(false);
  const exit = useSingleExit();
  if (error || hasFailed) return <ErrorScreen />;

  return (
    <ModalLayout style={{ flex: 1, backgroundColor: isLoaded ? AppColors.black : AppColors.background }}>
      {launchUrl && (
        <WebView
          testID="SplashGamePage"
          source={{ uri: launchUrl }}
          scriptBeforeContent={exitScript}
          mediaNeedsAction
          shouldLoad={(request) => {
            const leave = findWayOut(request, id);
            if (leave) exit(leave);
            return !leave;
          }}
          onLoadEnd={() => setIsLoaded(true)}
          onFailure={(event) => {
            getLogger().error(new AppError('SplashGame loading error', 'SplashGameError', event));
            setHasFailed(true);
          }}
        />
      )}
      {!isLoaded && <Loader absolute />}
    </ModalLayout>
  );
}

/** Starts the game, once for each opening of the screen. */
function useSplashGameLaunchUrl(id: Id | undefined) {
  const [start] = useGetSplashGamesLaunchInfo();
  const [launchUrl, setLaunchUrl] = useState<string>();
  const [error, setError] = useState(!id);

  useEffect(() => {
    // What the last game has left behind leads elsewhere.
    splashGameNavigationSignal.value = undefined;
    if (!id) {
      getLogger().error(new AppError('No splash game id', 'SplashGameError', { id }));
      return;
    }
    start(id)
      .then((answer) => {
        if (!answer?.launchUrl) throw new Error('No launch url');
        setLaunchUrl(answer.launchUrl);
      })
      .catch((err) => {
        getLogger().error(new AppError('Failed to start splash game', 'SplashGameError', { err, id }));
        setError(true);
      });
  }, [id]);

  return { launchUrl, error };
}

/** What an address means for the screen; nothing for the game's own pages, which it may load. */
function findWayOut({ url, isTopFrame }: LoadRequest, id: Id | undefined): (() => void) | undefined {
  if (url === 'about:blank') return undefined;
  if (url === ENDED) return () => finish(id);
  if (url === CLOSED) return () => RootNavigation.goBack();
  const isOwnPage = isTopFrame && !service('links')?.internalLinkCheck(url);
  return isOwnPage ? undefined : () => leaveFor(url);
}

/** The way to the prize usually comes by the socket while the game runs. */
function finish(id: Id | undefined): void {
  const target = splashGameNavigationSignal.peek();
  splashGameNavigationSignal.value = undefined;
  RootNavigation.goBack();
  if (target) followTarget(target);
  else setTimeout(() => callNavigationBackup(id), selectSplashGameNavigationApiCallTimeout(getState()));
}

function leaveFor(url: string): void {
  // Opens an outside link by itself.
  const target = service('links')?.detectActionByLink(url, null);
  RootNavigation.goBack();
  followTarget(target);
}
