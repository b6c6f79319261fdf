import { currentLocale } from '#/api/platform-layer/argument';
import { chatApi } from '#/api/platform-layer/chat';
import { BuildEnv } from '#/core/config/build-env';
import { getLogger } from '#/core/logger/logger';
import { rememberPlace } from '#/core/navigation/root-navigation';
import type { ChatTopic } from '#/core/services';
import { getStore } from '#/core/store/store';
import { LoadingOverlay } from '#/ui/modals/LoadingOverlay';
import { ContactSupportVariant, fetchAvailability, showContactServiceUnavailableToast } from './availability';
import { intercomClient } from './intercom-client';

const INTERCOM = 'INTERCOM';

/** Who serves the market's chat; found out once. */
let provider: string | undefined;

async function findProvider(): Promise<string> {
  const { data } = await getStore().dispatch(
    chatApi.endpoints.getChatBotsConfig.initiate(currentLocale(), { subscribe: false }),
  );
  return data?.chatbotProvider || INTERCOM;
}

export const chatService = {
  /** Opens the chat, and closes it again where the operator has taken it down. */
  async openChat(topic?: ChatTopic): Promise<void> {
    if (!BuildEnv.appConfig.intercom) {
      showContactServiceUnavailableToast({
        config: { isIntercomOperational: false },
        variant: ContactSupportVariant.Chat,
      });
      return;
    }
    const isHere = rememberPlace();
    provider ??= await LoadingOverlay.during(findProvider());
    if (!isHere()) return;
    if (provider !== INTERCOM) {
      getLogger().warnOnce(`[ChatService] No client for the chat provider ${provider}`);
      return;
    }
    const isAvailable = await intercomClient.presentChat(topic);
    const config = await fetchAvailability().catch((configError) => {
      getLogger().warn('[ChatService] Failed to fetch chat availability config', { configError });
      return undefined;
    });
    if (config?.isIntercomOperational === false) await intercomClient.hideChat();
    if (!isHere()) return;
    showContactServiceUnavailableToast({
      config: isAvailable ? config : { ...config, isIntercomOperational: false },
      variant: ContactSupportVariant.Chat,
    });
  },

  /** Whoever was logged in to the chat is not any more. */
  resetState(): void {
    intercomClient.reset();
  },
};
