import { StandardLobbies } from '#/constants/games';
import type { NavigationTarget } from '#/core/navigation/routes';
import { ROUTING_ARRAY } from '#/core/navigation/web-routes';
import { service } from '#/core/services';

export type WayOut = { to: NavigationTarget } | 'error' | 'back' | 'nowhere';

/** What a game means by going to an address of the website; nothing for its own pages, which it may load. */
export function findWayOut(url: string, lobbyUrl: string): WayOut | undefined {
  const isLobby =
    url.includes(lobbyUrl) || Object.values(StandardLobbies).some((lobby) => url.endsWith(lobby));
  if (!isLobby || !service('links')?.internalLinkCheck(url)) return undefined;

  const route = ROUTING_ARRAY.find(({ web }) => url.endsWith(web));
  if (route) return route.mobile ? { to: route.mobile } : 'nowhere';
  return url.includes('error') ? 'error' : 'back';
}
