import { Linking } from 'react-native';
import { lookup } from '#/constants/table';
import { selectIsLoggedIn } from '#/core/auth/selectors';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { leaveApp } from '#/core/navigation/leave-app';
import { ROOT_ROUTE, RootNavigation } from '#/core/navigation/root-navigation';
import type { NavigationTarget } from '#/core/navigation/routes';
import { WEB_MOBILE_ROUTES_MAP } from '#/core/navigation/web-routes';
import { service } from '#/core/services';
import { selectMobileAppRoutes } from '#/core/static-config/selectors';
import { getState } from '#/core/store/store';
import { translate } from '#/core/translation/i18n';
import { addBrandDomainPrefix } from '#/core/utils/brand-url';
import { voidFn } from '#/core/utils/timing';
import { isUrlAbsolute } from '#/core/utils/urls';
import { Error as ErrorPicture } from '#/icons/pictures';
import { MODAL_ROUTES } from '../modal-routes';
import { findRoute, getRouteParams, type RouteMatch, trimLink } from './match-route';
import { internalLinkCheck } from './own-links';
import { withoutQuery } from './without-query';

/** The page is open by then; what the query asks for comes on top of it. */
const QUERY_TARGET_DELAY = 700;

/** The one screen among the tabs that an operator names by itself. */
const GAME_SCREEN = 'GameScreen';

/**
 * Finds what a link stands for in the app. The caller navigates there; nothing is returned when the link has
 * opened something by itself. Without a fallback an unknown link leads to the page-not-found screen.
 */
export function detectActionByLink(
  link: string,
  fallback?: NavigationTarget | null,
): NavigationTarget | null {
  if (!link) return null;
  if (/^http/i.test(link) && !internalLinkCheck(link)) {
    getLogger().warn(`[detectActionByLink] attempted to handle ${withoutQuery(link)} as internal link`);
    openOutside(link);
    return null;
  }

  const routes = selectMobileAppRoutes(getState());
  if (!routes) return null;
  const trimmedLink = trimLink(link);
  const match = findRoute(routes, trimmedLink);
  const gate = match && getGate(match);
  if (gate) return gate;
  if (match && isKnownAction(match)) {
    runAction(match, link);
    return null;
  }
  const target = match && getTarget(match);
  if (target === null) return null;
  if (!target) {
    reportMiss(link, trimmedLink);
    return fallback === undefined ? getPageNotFound() : fallback;
  }
  const query = trimmedLink.split('?')[1];
  if (query) followQuery(query, target);
  return target;
}

/** A route for players in the other login state leads to where that state is left. */
function getGate({ route: { loginRequired } }: RouteMatch): NavigationTarget | undefined {
  const isLoggedIn = selectIsLoggedIn(getState());
  if (typeof loginRequired !== 'boolean' || loginRequired === isLoggedIn) return undefined;
  return isLoggedIn ? WEB_MOBILE_ROUTES_MAP.MAIN_ROUTE : WEB_MOBILE_ROUTES_MAP.LOGIN_ROUTE;
}

/**
 * The file is the operator's: its parameters are as they are, and a screen that the app does not have is unknown. An
 * entry without a screen means to do nothing.
 */
function getTarget(match: RouteMatch): NavigationTarget | null | undefined {
  const { screen, previewScreen } = match.route;
  const shown = (!selectIsLoggedIn(getState()) && previewScreen) || screen;
  if (!shown) return null;
  if (shown !== ROOT_ROUTE && shown !== GAME_SCREEN && !lookup(MODAL_ROUTES, shown)) return undefined;
  const params = getRouteParams(match, (slug) => service('games')?.selectGameBySlug(slug));
  const target = params ? { screen: shown, params } : { screen: shown };
  return (shown === GAME_SCREEN ? { screen: ROOT_ROUTE, params: target } : target) as NavigationTarget;
}

/**
 * A query can open another screen over the page. It never leads out of the app: nobody has pressed it. The cashier's
 * link is a page and a query at once.
 */
function followQuery(query: string, page: NavigationTarget): void {
  const routes = selectMobileAppRoutes(getState());
  const match = routes && findRoute(routes, query);
  if (!match) {
    getLogger().debug('[detectActionByLink] the query stands for nothing');
    return;
  }
  const gate = getGate(match);
  // What is meant for visitors, such as the website's way to ask for a login, leaves a player on the page.
  if (gate && selectIsLoggedIn(getState())) return;
  if (!gate && isKnownAction(match)) {
    if (match.route.action !== 'externalLink') runAction(match, query);
    return;
  }
  const target = gate ?? getTarget(match);
  if (target && target.screen !== page.screen)
    setTimeout(() => RootNavigation.open(target), QUERY_TARGET_DELAY);
}

/** The file may be newer than this app: of an entry with another word its screen counts. */
const isKnownAction = ({ route: { action } }: RouteMatch) =>
  action === 'openChat' || action === 'openHelpCenter' || action === 'externalLink';

function runAction({ route: { action } }: RouteMatch, link: string): void {
  if (action === 'openChat') service('chat')?.openChat().catch(voidFn);
  else if (action === 'openHelpCenter') service('support')?.presentHelpCenter().catch(voidFn);
  else leaveApp(isUrlAbsolute(link) ? link : addBrandDomainPrefix(link)).catch(voidFn);
}

function openOutside(link: string): void {
  Linking.openURL(link).catch((failure) => {
    const message = `Linking error, could not open ${withoutQuery(link)}`;
    getLogger().error(new AppError(message, 'detectActionByLinkError', failure));
  });
}

function reportMiss(link: string, trimmedLink: string): void {
  const shown = withoutQuery(link);
  const message = `Routing Error: Could not perform ${shown} redirection, trimmedLink: "${withoutQuery(trimmedLink)}"`;
  getLogger().warn(`[detectActionByLink] No match found for: ${shown}`);
  getLogger().error(new AppError(message, 'detectActionByLinkError'));
}

const getPageNotFound = (): NavigationTarget => ({
  screen: 'ErrorModal',
  params: {
    icon: ErrorPicture,
    title: translate('errors.pageNotFoundTitle'),
    description: translate('errors.pageNotFoundMessage'),
    buttonMessage: translate('labels.goBack'),
  },
});
