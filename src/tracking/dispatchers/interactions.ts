import type { ValueOf } from '#/constants/table';
import type { EventInteractionLabel } from '#/constants/tracking';
import { trackingEventsManager } from '../events-manager';
import type { Meta, UiInteractionEventParams } from '../records';

export const dispatchInteraction = (
  label: ValueOf<typeof EventInteractionLabel>,
  params: UiInteractionEventParams,
) => trackingEventsManager.dispatchUiInteraction(label, params);

export const dispatchTrackingInteraction = (interaction: { eventName: string; customParams?: Meta }) =>
  trackingEventsManager.dispatchUiInteraction(interaction.eventName, { ...interaction.customParams });

export const dispatchTrackingUiInteractionAbandonRegistration = (meta: Meta) =>
  dispatchInteraction('RegistrationAbandoned', { data: {}, meta });

export const dispatchTrackingUiInteractionGameSearch = (searchTerm: string) =>
  dispatchInteraction('GameSearch', { data: { searchTerm } });

export const dispatchTrackingUiInteractionGameThumbClick = (meta: Meta) =>
  dispatchInteraction('GameThumbClick', { data: {}, meta });

export const dispatchTrackingUiInteractionRegStepChanged = (from: unknown, to: unknown) =>
  dispatchInteraction('RegistrationStepChanged', { meta: { from, to } });

export const dispatchTrackingUiInteractionSelfExclusion = (
  type: string,
  unit: string,
  duration?: number | string,
) => dispatchInteraction('SelfExclusion', { data: {}, meta: { type, unit, ...(duration && { duration }) } });

export const dispatchTrackingUiInteractionTrackableElement = (element: {
  id: string;
  url?: string;
  value?: unknown;
  type?: string;
}) => dispatchInteraction('TrackableElementInteraction', { interactionData: { ...element } });
