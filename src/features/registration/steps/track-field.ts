import type { RegistrationField } from '#/api/platform-layer/registration';
import { ELEMENTS_CATEGORY } from '#/constants/tracking';
import { getTrackableCustomElementId } from '#/core/utils/trackable-id';
import { dispatchTrackingUiInteractionTrackableElement } from '#/tracking/dispatchers/interactions';

/** Yes or no tells nothing about a person; whatever else a player enters is nobody's business but the operator's. */
const TOLD_TYPES: readonly string[] = ['switch', 'boolean'];

export const trackField = ({ providerFieldName, type }: RegistrationField, value: unknown) =>
  dispatchTrackingUiInteractionTrackableElement({
    id: getTrackableCustomElementId(ELEMENTS_CATEGORY.REGV2, providerFieldName),
    type,
    ...(TOLD_TYPES.includes(type) && { value: String(value ?? '') }),
  });
