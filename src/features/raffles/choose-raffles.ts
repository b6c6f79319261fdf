import type { Raffle } from '#/api/platform-layer/gamification-records';
import type { Id } from '#/core/served/shapes';

export interface ListedRaffles {
  items?: readonly { id?: Id }[];
}

/** The operator's choice in its own order, of those that run; without a choice all that the player may join. */
export const chooseRaffles = (listed: ListedRaffles | undefined, eligible: Raffle[] = []): Raffle[] =>
  listed?.items?.length
    ? listed.items.flatMap((item) => eligible.find(({ id, active }) => active && id === item.id) ?? [])
    : eligible;
