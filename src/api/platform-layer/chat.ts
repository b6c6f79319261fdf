import { pathSegment } from '#/api/pipeline/path-segment';
import { SIDE_REQUEST } from '#/api/pipeline/side-request';
import { ostrixlayerApi } from '#/core/requests/caches';
import { dataOf, get } from './calls';
import { type Locale, localeParams } from './locale';

export interface ChatProvider {
  provider: 'INTERCOM';
}

interface TokenRequest extends ChatProvider {
  /** Differs from login to login, so that nobody is given the answer to a request of the one before. */
  login: number;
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
  configurations?: { meta?: { config?: { tokenSessionExpiration?: number | string } } }[];
}

const tokenPath = ({ provider }: ChatProvider) => `/auth/chatbot/token/${pathSegment(provider)}`;

export const chatApi = ostrixlayerApi.injectEndpoints({
  endpoints: (build) => ({
    getChatBotAccessToken: build.query<ChatTokens, TokenRequest>({
      query: get(tokenPath, SIDE_REQUEST),
      transformResponse: dataOf<ChatTokens>,
      forceRefetch: () => true,
    }),
    getChatBotsConfig: build.query<ChatBotsConfig, Locale>({
      query: get('/chatbots/config', { params: localeParams, ...SIDE_REQUEST }),
      transformResponse: dataOf<ChatBotsConfig>,
    }),
  }),
});
