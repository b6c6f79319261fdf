import { pathSegment } from '#/api/pipeline/path-segment';
import { ostrixlayerApi } from '#/core/requests/caches';
import { dataOf, del, get, type OstrixResponse } from './calls';
import { type Locale, localeParams } from './locale';

export interface ChatProvider {
  provider: 'INTERCOM';
}

export interface ChatTokens {
  /** Names the player to the chat. */
  additionalToken?: string;
  /** Proves it. */
  ostrixToken?: string;
}

export interface ChatBotsConfig {
  chatbotProvider?: string;
  /** `tokenSessionExpiration` is in seconds. */
  configurations?: { meta?: { config?: { tokenSessionExpiration?: number } } }[];
}

const tokenPath = ({ provider }: ChatProvider) => `/auth/chatbot/token/${pathSegment(provider)}`;

export const chatApi = ostrixlayerApi.injectEndpoints({
  endpoints: (build) => ({
    getChatBotAccessToken: build.query<ChatTokens, ChatProvider>({
      query: get(tokenPath),
      transformResponse: dataOf<ChatTokens>,
      forceRefetch: () => true,
    }),
    destroyChatBotSession: build.query<OstrixResponse, ChatProvider>({ query: del(tokenPath) }),
    getChatBotsConfig: build.query<ChatBotsConfig, Locale>({
      query: get('/chatbots/config', { params: localeParams }),
      transformResponse: dataOf<ChatBotsConfig>,
    }),
  }),
});

export const { useGetChatBotAccessTokenQuery, useLazyDestroyChatBotSessionQuery, useGetChatBotsConfigQuery } =
  chatApi;
