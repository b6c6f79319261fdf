import { EventBonusInteractionMode } from '#/constants/tracking';
import type { Id } from '#/core/served/shapes';
import { dispatchInteraction } from './interactions';

export const InteractionStatusEnum = { Success: 'Success', Error: 'Error' } as const;
export type InteractionStatus = keyof typeof InteractionStatusEnum;

const dispatchBonusInteraction = (
  method: EventBonusInteractionMode,
  type: string,
  refId: Id | undefined,
  status: InteractionStatus,
) => dispatchInteraction('Bonus', { data: { method }, meta: { type, status, refId } });

export const dispatchTrackingBonusClaim = (type: string, refId: Id | undefined, status: InteractionStatus) =>
  dispatchBonusInteraction(EventBonusInteractionMode.Claim, type, refId, status);

export const dispatchTrackingBonusForfeit = (refId: Id | undefined, status: InteractionStatus) =>
  dispatchBonusInteraction(EventBonusInteractionMode.Forfeit, 'Single', refId, status);
