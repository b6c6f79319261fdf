import { TRACKABLE_ELEMENT_PREFIX } from '#/constants/tracking';

/** Ids under which analytics knows the elements of a screen; without an id of its own an element has none. */
export const getTrackableElementId = (id: string | null | undefined) =>
  id ? `${TRACKABLE_ELEMENT_PREFIX}${id}` : '';

export const getTrackableCustomElementId = (category: string, id: string | null | undefined) =>
  id ? getTrackableElementId(`${category}${id}`) : '';
