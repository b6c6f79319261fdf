import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { rememberLogin } from '#/api/pipeline/login';
import { useGetSplashGamesLaunchInfo } from '#/api/platform-layer/use-gamification';
import { AppError } from '#/core/errors/app-error';
import { useAppState } from '#/core/hooks/use-app-state';
import { getLogger } from '#/core/logger/logger';
import { rememberPlace } from '#/core/navigation/root-navigation';
import { useNavigation } from '#/core/navigation/use-navigation';
import { selectSplashGameNavigationApiCallTimeout } from '#/core/remote-config/selectors';
import { ostrixlayerApi } from '#/core/requests/caches';
import type { Id } from '#/core/served/shapes';
import { service } from '#/core/services';
import { getState, getStore } from '#/core/store/store';
import { sleep } from '#/core/utils/timing';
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

/** Addresses by which the page talks to the app. */
const ENDED = 'event://navigation';
const CLOSED = 'event://close';

const exitScript = getExitScript({ finalAction: ENDED, close: CLOSED, closeGame: CLOSED, gameClose: CLOSED });

type Screen = Pick<ReturnType<typeof useNavigation>, 'goBack' | 'isFocused'>;
type Launch = (id: Id) => Promise<string>;

const GatedGame = withPlayGates(SplashGame);

/** A short game that the player was given; at its end it leads to what was won. */
export function SplashGameScreen({ route }: { route: { params?: { id?: number | string } } }) {
  const { id } = route.params ?? {};
  // A link may bring a number.
  return <GatedGame id={id ? String(id) : undefined} launch={useSingleLaunch()} />;
}

/** A start uses the game up: one that a gate has interrupted goes on where it was launched. */
function useSingleLaunch(): Launch {
  const [start] = useGetSplashGamesLaunchInfo();
  const started = useRef<{ id: Id; launchUrl: Promise<string> }>(undefined);
  useEffect(
    () => () => {
      // Played or not, it cannot be offered again.
      if (started.current) getStore().dispatch(ostrixlayerApi.util.invalidateTags(['SPLASH_GAMES']));
    },
    [],
  );
  return (id) => {
    if (started.current?.id !== id) {
      // What the last game has left behind leads elsewhere.
      splashGameNavigationSignal.value = undefined;
      const launchUrl = start(id).then((answer) => {
        if (!answer?.launchUrl) throw new Error('No launch url');
        return answer.launchUrl;
      });
      started.current = { id, launchUrl };
    }
    return started.current.launchUrl;
  };
}

function SplashGame({ id, launch }: { id: Id | undefined; launch: Launch }) {
  const { launchUrl, error } = useSplashGameLaunchUrl(id, launch);
  const [hasFailed, setHasFailed] = useState(false);
  const [isLoaded, setIsLoaded] = useState(false);
  const [hasEnded, setHasEnded] = useState(false);
  const isSeen = useAppState().appState === 'active';
  useEffect(() => {
    if (isSeen) setHasEnded(false);
  }, [isSeen, hasEnded]);
  const exit = useSingleExit();
  const navigation = useNavigation();
  if (error || hasFailed) return <ErrorScreen />;

  return (
    <ModalLayout style={{ flex: 1, backgroundColor: isLoaded ? AppColors.black : AppColors.background }}>
      {launchUrl && !hasEnded && (
        <WebView
          testID="SplashGamePage"
          source={{ uri: launchUrl }}
          scriptBeforeContent={exitScript}
          mediaNeedsAction
          shouldLoad={(request) => {
            const leave = findWayOut(request, id, navigation);
            if (leave) exit(leave);
            return !leave;
          }}
          onLoadEnd={() => setIsLoaded(true)}
          onFailure={(event) => {
            getLogger().error(new AppError('SplashGame loading error', 'SplashGameError', event));
            // The phone needed the memory. The gift is used up by its start, but can be had at the same address.
            if (event.hasCrashed === false) {
              setIsLoaded(false);
              setHasEnded(true);
            } else setHasFailed(true);
          }}
        />
      )}
      {!isLoaded && <Loader absolute />}
    </ModalLayout>
  );
}

function useSplashGameLaunchUrl(id: Id | undefined, launch: Launch) {
  const [launchUrl, setLaunchUrl] = useState<string>();
  const [error, setError] = useState(!id);

  const getLaunchUrl = useEffectEvent(launch);

  useEffect(() => {
    if (!id) {
      getLogger().error(new AppError('No splash game id', 'SplashGameError', { id }));
      return;
    }
    getLaunchUrl(id)
      .then(setLaunchUrl)
      .catch((err) => {
        getLogger().error(new AppError('Failed to start splash game', 'SplashGameError', { err, id }));
        setError(true);
      });
  }, [id]);

  return { launchUrl, error };
}

/** What an address means for the screen; nothing for the game's own pages, which it may load. */
function findWayOut(
  { url, isTopFrame }: LoadRequest,
  id: Id | undefined,
  screen: Screen,
): (() => void) | undefined {
  if (url === 'about:blank') return undefined;
  if (url === ENDED) return () => finish(id, screen);
  if (url === CLOSED) return screen.goBack;
  const isOwnPage = isTopFrame && !service('links')?.internalLinkCheck(url);
  return isOwnPage ? undefined : () => leaveFor(url, screen);
}

/**
 * The way to the prize usually comes by the socket while the game runs. It is for who has waited for the end: elsewhere
 * it would close a payment or a game.
 */
async function finish(id: Id | undefined, { isFocused, goBack }: Screen): Promise<void> {
  const target = splashGameNavigationSignal.peek();
  splashGameNavigationSignal.value = undefined;
  const isAwaited = isFocused();
  goBack();
  if (!isAwaited) return;
  if (target) {
    followTarget(target);
    return;
  }
  await sleep(0);
  const [isSameLogin, isHere] = [rememberLogin(), rememberPlace()];
  await sleep(selectSplashGameNavigationApiCallTimeout(getState()));
  await callNavigationBackup(id, () => isSameLogin() && isHere());
}

function leaveFor(url: string, { isFocused, goBack }: Screen): void {
  const isAwaited = isFocused();
  // Opens an outside link by itself.
  const target = service('links')?.detectActionByLink(url, null);
  goBack();
  if (isAwaited) followTarget(target);
}
