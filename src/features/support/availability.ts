import { featureFilesApi } from '#/api/static-files/endpoints';
import type { chatAvailabilityConfig } from '#/api/static-files/types';
import type { Served } from '#/core/served/shapes';
import { getStore } from '#/core/store/store';
import { Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';
import { voidFn } from '#/core/utils/timing';

export const ContactSupportVariant = { Chat: 'chat', Email: 'email' } as const;
type Variant = (typeof ContactSupportVariant)[keyof typeof ContactSupportVariant];

export type ChatAvailabilityConfig = Served<typeof chatAvailabilityConfig>;

/** Asked for at each opening, so that a switch holds at once. */
export const fetchAvailability = (): Promise<ChatAvailabilityConfig> =>
  getStore()
    .dispatch(
      featureFilesApi.endpoints.getChatConfig.initiate(undefined, { subscribe: false, forceRefetch: true }),
    )
    .unwrap();

interface Question {
  config: ChatAvailabilityConfig | undefined;
  variant: Variant;
}

/** Tells the player that the way they took to support is closed, and whether the other one is open. */
export function showContactServiceUnavailableToast({ config, variant }: Question): boolean {
  const isChatDown = config?.isIntercomOperational === false;
  const isEmailDown = config?.isEmailOperational === false;
  const isDown = variant === ContactSupportVariant.Chat ? isChatDown : isEmailDown;
  if (!isDown) return false;
  const ownNotice =
    variant === ContactSupportVariant.Chat ? 'chat.intercomMaintenance' : 'chat.emailMaintenance';
  Toast.error({
    message: translate(isChatDown && isEmailDown ? 'chat.contactSupportMaintenance' : ownNotice),
    duration: 10_000,
    onClose: voidFn,
  });
  return true;
}
