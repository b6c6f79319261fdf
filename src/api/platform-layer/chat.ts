import { pathSegment } from '#/api/pipeline/path-segment';
import { ostrixlayerApi } from '#/core/requests/caches';
import { served } from '#/core/served/read-served';
import { list, record, type Served, text } from '#/core/served/shapes';
import { dataOf, get, type OstrixResponse } from './calls';
import { type Locale, localeParams } from './locale';

export interface ChatProvider {
  provider: 'INTERCOM';
}

interface TokenRequest extends ChatProvider {
  /** Differs from login to login, so that nobody is given the answer to a request of the one before. */
  login: number;
}

const chatBotAccessToken = record({
  /** Names the player to the chat. */
  additionalToken: text,
  /** Proves it. */
  ostrixToken: text,
});
export type ChatBotAccessToken = Served<typeof chatBotAccessToken>;

const chatBotsConfig = record({
  chatbotProvider: text,
  /** `tokenSessionExpiration` is in seconds. */
  configurations: list(record({ meta: record({ config: record({ tokenSessionExpiration: text }) }) })),
});

const tokenPath = ({ provider }: ChatProvider) => `/auth/chatbot/token/${pathSegment(provider)}`;

export const chatApi = ostrixlayerApi.injectEndpoints({
  endpoints: (build) => ({
    getChatBotAccessToken: build.query<ChatBotAccessToken, TokenRequest>({
      query: get(tokenPath, { patience: 'late' }),
      transformResponse: (answer: OstrixResponse, meta) => served(chatBotAccessToken)(dataOf(answer), meta),
      forceRefetch: () => true,
    }),
    getChatBotsConfig: build.query<Served<typeof chatBotsConfig>, Locale>({
      query: get('/chatbots/config', { params: localeParams, patience: 'late' }),
      transformResponse: (answer: OstrixResponse, meta) => served(chatBotsConfig)(dataOf(answer), meta),
    }),
  }),
});
