import { EventBonusInteractionMode } from '#/constants/tracking';
import { dispatchInteraction } from './interactions';

export const InteractionStatusEnum = { Success: 'Success', Error: 'Error' } as const;
export type InteractionStatus = keyof typeof InteractionStatusEnum;

type RefId = number | string | undefined;

const dispatchBonusInteraction = (
  method: EventBonusInteractionMode,
  type: string,
  refId: RefId,
  status: InteractionStatus,
) => dispatchInteraction('Bonus', { data: { method }, meta: { type, status, refId } });

export const dispatchTrackingBonusClaim = (type: string, refId: RefId, status: InteractionStatus) =>
  dispatchBonusInteraction(EventBonusInteractionMode.Claim, type, refId, status);

export const dispatchTrackingBonusForfeit = (refId: RefId, status: InteractionStatus) =>
  dispatchBonusInteraction(EventBonusInteractionMode.Forfeit, 'Single', refId, status);
