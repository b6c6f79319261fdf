import type { ElementsCategory } from '#/constants/tracking';
import { service } from '#/core/services';
import { getTrackableCustomElementId } from '#/core/utils/trackable-id';

/** Tells analytics that the player used an element; `category` is the area of the screen it belongs to, if any. */
export const trackElement = (category: ElementsCategory | '', id: string, details?: { url?: string }) =>
  service('tracking')?.dispatchTrackingUiInteractionTrackableElement({
    id: getTrackableCustomElementId(category, id),
    ...details,
  });
