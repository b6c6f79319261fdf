import type { Player } from '../world/players';
import type { World } from '../world/world';

export interface Call {
  world: World;
  /** Whoever the bearer token lets in. */
  player?: Player;
  token: string;
  params: Record<string, string>;
  query: Record<string, string>;
  body: Record<string, unknown>;
}

/** Gives the `data` of a successful answer. By method and path, as in "GET /reward". */
export type LayerHandlers = Record<string, (call: Call) => unknown>;

/** `data` tells the app why; with HTTP status 200 the refusal hides in a success, as the layer likes to do. */
export class LayerRefusal extends Error {
  constructor(
    readonly data: unknown,
    readonly status = 400,
  ) {
    super(JSON.stringify(data));
  }
}

export const unauthorized = () => new LayerRefusal({ message: 'Unauthorized' }, 401);
export const notFound = (what: string) => new LayerRefusal({ message: `No such ${what}` }, 404);

export const forPlayer =
  (serve: (player: Player, call: Call) => unknown) =>
  (call: Call): unknown => {
    if (!call.player) throw unauthorized();
    return serve(call.player, call);
  };

export function pageOf<Item>(items: readonly Item[], { page = '1', limit = '20' }: Call['query']) {
  const first = (Number(page) - 1) * Number(limit);
  return {
    payload: items.slice(first, first + Number(limit)),
    currentPage: Number(page),
    totalPages: Math.max(1, Math.ceil(items.length / Number(limit))),
  };
}

/** Ids travel as numbers or as texts. */
export function findById<Item extends { id: unknown }>(items: readonly Item[], id: unknown, what: string) {
  const item = items.find((one) => String(one.id) === String(id));
  if (!item) throw notFound(what);
  return item;
}
