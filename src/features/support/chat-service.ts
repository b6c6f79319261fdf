import { currentLocale } from '#/api/platform-layer/argument';
import { chatApi } from '#/api/platform-layer/chat';
import type { Locale } from '#/api/platform-layer/locale';
import { BuildEnv } from '#/core/config/build-env';
import { getLogger } from '#/core/logger/logger';
import { rememberPlace } from '#/core/navigation/root-navigation';
import type { ChatTopic } from '#/core/services';
import { getStore } from '#/core/store/store';
import { waitShortly } from '#/core/utils/timing';
import { LoadingOverlay } from '#/ui/modals/LoadingOverlay';
import { ContactSupportVariant, fetchAvailability, showContactServiceUnavailableToast } from './availability';
import { intercomClient } from './intercom-client';

const INTERCOM = 'INTERCOM';

/** Who serves the chat, by licence: a login may bring another one. Each is found out once. */
const providers = new Map<string, string>();

async function findProvider(locale: Locale): Promise<void> {
  const { data } = await getStore().dispatch(
    chatApi.endpoints.getChatBotsConfig.initiate(locale, { subscribe: false }),
  );
  providers.set(locale.license, data?.chatbotProvider || INTERCOM);
}

/** Closes the chat again where the operator has taken it down, also when that is heard late. */
async function heedAvailability(isPresented: boolean, isHere: () => boolean): Promise<void> {
  const asking = fetchAvailability().catch((configError) => {
    getLogger().warn('[ChatService] Failed to fetch chat availability config', { configError });
    return undefined;
  });
  const config = await (isPresented ? asking : waitShortly(asking));
  if (config?.isIntercomOperational === false) await intercomClient.hideChat();
  if (!isHere()) return;
  showContactServiceUnavailableToast({
    config: isPresented ? config : { ...config, isIntercomOperational: false },
    variant: ContactSupportVariant.Chat,
  });
}

export const chatService = {
  /** Finds out who serves the chat. The usual one stands in for an answer that is slow, until it comes. */
  async init(): Promise<void> {
    const locale = currentLocale();
    if (providers.has(locale.license)) return;
    await waitShortly(findProvider(locale));
    if (!providers.has(locale.license)) providers.set(locale.license, INTERCOM);
  },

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
    const { license } = currentLocale();
    if (!providers.has(license)) await LoadingOverlay.during(chatService.init());
    if (!isHere()) return;
    const provider = providers.get(license);
    if (provider !== INTERCOM) {
      getLogger().warnOnce(`[ChatService] No client for the chat provider ${provider}`);
      return;
    }
    const isPresented = await intercomClient.presentChat(topic);
    await waitShortly(heedAvailability(isPresented, isHere));
  },

  /** Whoever was logged in to the chat is not any more. */
  resetState(): void {
    intercomClient.reset();
  },
};
