import { useEffect } from 'react';
import { DeviceEventEmitter, Linking } from 'react-native';
import { selectAppReady, selectInitialDeeplinkingUrl, selectIsGameRunning } from '#/core/app-slice/selectors';
import { setInitialDeeplinkingUrl } from '#/core/app-slice/slice';
import { BuildEnv } from '#/core/config/build-env';
import { getLogger } from '#/core/logger/logger';
import { selectIsHeldBack } from '#/core/navigation/duties';
import { isModalOpen } from '#/core/navigation/open-modals';
import { isPaymentOpen } from '#/core/navigation/open-payments';
import { MODAL_ANIMATION_DURATION, navigationRef, RootNavigation } from '#/core/navigation/root-navigation';
import type { NavigationTarget } from '#/core/navigation/routes';
import { WEB_MOBILE_ROUTES_MAP } from '#/core/navigation/web-routes';
import { type AttributionLink, service } from '#/core/services';
import { getState, getStore } from '#/core/store/store';
import { nextTick } from '#/core/utils/timing';
import { getStartLink } from '#/platform/start-link';
import { isDutyOpen } from '../duty-guard';
import { detectActionByLink } from './detect-action-by-link';
import { internalLinkCheck } from './own-links';
import { withoutQuery } from './without-query';

const { LOGIN_ROUTE, CASINO_LOBBY_ROUTE, LIVE_CASINO_LOBBY_ROUTE, CRASH_GAMES_LOBBY_ROUTE } =
  WEB_MOBILE_ROUTES_MAP;

/** What the app's own links can open, and how they come in. */
export const linkingConfig = {
  prefixes: BuildEnv.appConfig.deeplinkingPrefixes ?? [],
  config: new Map<string, NavigationTarget>([
    ['login', LOGIN_ROUTE],
    ['casino', CASINO_LOBBY_ROUTE],
    ['live-casino', LIVE_CASINO_LOBBY_ROUTE],
    ['crash-games', CRASH_GAMES_LOBBY_ROUTE],
  ]),
  getInitialURL,
  subscribe,
};

/**
 * Follows links from outside for as long as the app runs. The navigation container's own linking would stack a
 * second root and hand a link's query to the screen.
 */
export function useDeepLinks(): void {
  useEffect(() => {
    getInitialURL().then((url) => url && openPath(url));
    const endLinks = subscribe(openPath);
    const endWait = followKeptLinks();
    return () => {
      endLinks();
      endWait();
    };
  }, []);
}

function openPath(url: string): void {
  const prefix = linkingConfig.prefixes.find((one) => url.toLowerCase().startsWith(one.toLowerCase())) ?? '';
  const path = withoutQuery(url.slice(prefix.length)).replace(/^\/+|\/+$/g, '');
  const target = linkingConfig.config.get(path);
  if (target) RootNavigation.open(target);
}

/** A link to the app waits for the start to end; any other is given back. */
async function getInitialURL(): Promise<string | null> {
  const url = await getStartLink();
  if (!url || isTooLong(url)) return null;
  const isOwn = isWebLink(url) ? internalLinkCheck(url) : await Linking.canOpenURL(url);
  if (!isOwn) return url;
  handleInitialDeeplinkingUrl(url);
  return null;
}

/** Only the last link is kept. */
function handleInitialDeeplinkingUrl(url: string): void {
  if (!url) return;
  getLogger().info(`App started with the deeplinking initial URL: ${withoutQuery(url)}`);
  getStore().dispatch(setInitialDeeplinkingUrl(url));
}

/** Nothing leads past what the player has to do first. */
const isHeldBack = () => selectIsHeldBack(getState()) || isDutyOpen();

/** What is opened while the app loads would be closed when it is ready. */
const mustWait = () => !selectAppReady(getState()) || isHeldBack();

/** Follows the link that came while the player was held back, as soon as they are through. */
function followKeptLinks(): () => void {
  let wasHeldBack = false;
  const look = () => {
    // This runs at every change of the store: without a link there is nothing to find out.
    const hasLink = Boolean(selectInitialDeeplinkingUrl(getState()));
    const isHeld = hasLink && isHeldBack();
    if (wasHeldBack && hasLink && !isHeld) nextTick(followKeptLink, MODAL_ANIMATION_DURATION);
    wasHeldBack = isHeld;
  };
  const stopStore = getStore().subscribe(look);
  const stopScreens = navigationRef.addListener('state', look);
  return () => {
    stopStore();
    stopScreens();
  };
}

/** Whoever has opened a game or a page of their own meanwhile is not led out of it. */
function followKeptLink(): void {
  const hasGoneOn = !mustWait() && (selectIsGameRunning(getState()) || isModalOpen());
  if (hasGoneOn) getStore().dispatch(setInitialDeeplinkingUrl(null));
  else RootNavigation.initialDeeplinkingRedirect();
}

function subscribe(listener: (url: string) => void): () => void {
  const endAttribution = service('attributionLinks')?.onDeepLink((result) =>
    followAttribution(result, listener),
  );
  // Both the phone's links arrive here and the one that was kept during the start.
  const links = DeviceEventEmitter.addListener('url', ({ url }: { url: string }) => follow(url, listener));
  return () => {
    links.remove();
    endAttribution?.();
  };
}

function followAttribution({ deepLinkStatus, data }: AttributionLink, listener: (url: string) => void): void {
  const link = data?.af_dp;
  const evt = { deepLinkStatus, af_dp: link && withoutQuery(link) };
  getLogger().info('[AppsFlyer] deeplink request received', { evt });
  if (deepLinkStatus === 'NOT_FOUND' || !link || isTooLong(link) || isWebLink(link) || isPaymentOpen())
    return;
  if (mustWait()) handleInitialDeeplinkingUrl(link);
  else listener(link);
}

const seenLinks = new Set<string>();

function follow(url: string, listener: (url: string) => void): void {
  if (isTooLong(url)) return;
  if (!seenLinks.has(url)) {
    seenLinks.add(url);
    getLogger().info(`Received a deeplinking URL: ${withoutQuery(url)}`);
  }
  // A bank leads its customers back by a link, which must not close the payment that they come back to.
  if (!url || isPaymentOpen()) return;
  const isWeb = isWebLink(url);
  if (isWeb && !internalLinkCheck(url)) return;
  if (mustWait()) {
    handleInitialDeeplinkingUrl(url);
  } else if (isWeb) {
    const target = detectActionByLink(url, null);
    if (target) RootNavigation.open(target);
  } else {
    listener(url);
  }
}

/** Anybody can send a link that keeps the app busy for seconds; none that means well comes near this. */
const isTooLong = (url: string) => url.length > 2000;

const isWebLink = (url: string) => /^http/i.test(url);
