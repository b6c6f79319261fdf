import type { MobileAppRoute, MobileAppRoutes } from '#/core/static-config/types';
import {
  removeBtagFromUrl,
  removeDomainFromUrl,
  removeLanguageFromUrl,
  removeTrailingSlash,
} from '#/core/utils/urls';

/** What the patterns of the routes file are written for: the path and query, without language and affiliate. */
export const trimLink = (link: string): string =>
  removeLanguageFromUrl(removeDomainFromUrl(removeBtagFromUrl(removeTrailingSlash(link)))).trim();

export interface RouteMatch {
  route: MobileAppRoute;
  /** What the pattern's first group caught. */
  captured?: string;
}

/** The first route of the file whose pattern the trimmed link holds. */
export function findRoute(file: MobileAppRoutes, trimmedLink: string): RouteMatch | undefined {
  for (const { route, pattern } of compile(file)) {
    const match = pattern.exec(trimmedLink);
    if (match) return { route, captured: match[1] };
  }
  return undefined;
}

interface CompiledRoute {
  route: MobileAppRoute;
  pattern: RegExp;
}

const compiled = new WeakMap<MobileAppRoutes, CompiledRoute[]>();

function compile(file: MobileAppRoutes): CompiledRoute[] {
  let routes = compiled.get(file);
  if (!routes) {
    routes = (Array.isArray(file.routes_list) ? file.routes_list : []).flatMap(compileRoute);
    compiled.set(file, routes);
  }
  return routes;
}

/** One mistyped pattern costs its own route only. */
function compileRoute(route: MobileAppRoute): CompiledRoute[] {
  try {
    return [{ route, pattern: new RegExp(route.pattern, 'i') }];
  } catch {
    return [];
  }
}

type Params = Record<string, unknown>;

/** The route's parameters with the captured value in its place. */
export function getRouteParams(
  { route, captured }: RouteMatch,
  selectGameBySlug: (slug: string) => unknown,
): Params | undefined {
  const { dynamicParam: nestedName, ...params }: Params = { ...route.params };
  const { dynamicParam: name } = route;
  const value = readValue(captured);

  if (name === 'game' && captured) params.game = selectGameBySlug(captured);
  else if (name && value) params[name] = value;
  else if (typeof nestedName === 'string' && value) {
    params.params = { ...(params.params as Params | undefined), [nestedName]: value };
  }

  if (params.params) {
    const { dynamicParam: _, ...nested } = params.params as Params;
    params.params = nested;
  }
  return Object.keys(params).length > 0 ? params : undefined;
}

function readValue(captured: string | undefined): string | number | undefined {
  const number = Number(captured);
  return Number.isNaN(number) ? captured : number;
}
