import { currentLocale } from '#/api/platform-layer/argument';
import { chatApi } from '#/api/platform-layer/chat';
import type { Locale } from '#/api/platform-layer/locale';
import { BuildEnv } from '#/core/config/build-env';
import { getLogger } from '#/core/logger/logger';
import { rememberPlace } from '#/core/navigation/root-navigation';
import type { ChatTopic } from '#/core/services';
import { getStore } from '#/core/store/store';
import { LoadingOverlay } from '#/ui/modals/LoadingOverlay';
import { ContactSupportVariant, fetchAvailability, showContactServiceUnavailableToast } from './availability';
import { intercomClient } from './intercom-client';

const INTERCOM = 'INTERCOM';

/** Who serves the chat, by licence: a login may bring another one. Each is found out once. */
const providers = new Map<string, string>();

async function findProvider(locale: Locale): Promise<string> {
  const { data } = await getStore().dispatch(
    chatApi.endpoints.getChatBotsConfig.initiate(locale, { subscribe: false }),
  );
  const provider = data?.chatbotProvider || INTERCOM;
  providers.set(locale.license, provider);
  return provider;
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
    const locale = currentLocale();
    const provider = providers.get(locale.license) ?? (await LoadingOverlay.during(findProvider(locale)));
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
