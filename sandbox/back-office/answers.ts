import type { Player } from '../world/players';
import type { World } from '../world/world';

export type Body = Record<string, unknown>;

/** Gives the members of a successful answer beside its status. */
export type PlayerHandler = (player: Player, body: Body, world: World) => object | undefined;
/** Also serves whoever is not logged in. */
export type OpenHandler = (body: Body, world: World, player?: Player) => object | undefined;

/** The platform refuses inside a successful HTTP answer. */
export class Refusal extends Error {
  constructor(
    readonly errorId: number,
    readonly errorCode: string,
    readonly errorDescription: string = errorCode,
  ) {
    super(errorDescription);
  }
}

export const textOf = (value: unknown) => (value === undefined || value === null ? '' : String(value));

/** A page of a history, newest first; the dates are whole seconds. */
export function pageOf<Entry extends { time: number }>(entries: readonly Entry[], body: Body): Entry[] {
  const { startDate = 0, endDate = Number.POSITIVE_INFINITY, index = 0, size = 20 } = body;
  return entries
    .filter(({ time }) => time >= Number(startDate) * 1000 && time < (Number(endDate) + 1) * 1000)
    .sort((one, other) => other.time - one.time)
    .slice(Number(index), Number(index) + Number(size));
}

export const seconds = (time: number) => Math.floor(time / 1000);
