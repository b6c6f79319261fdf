import type { MobileAppConfig } from '#/core/app-slice/types';
import type { AppConfig } from '#/core/remote-config/app-config';
import { s3Api } from '#/core/requests/caches';
import { localisedFile } from '#/core/requests/static-files';
import { sortGamesByPosition } from './game-order';
import type { ChatAvailabilityConfig, CountryDetails, LimitsConfig, LobbyConfig } from './types';

interface ByLanguage {
  lang: string;
}

interface LobbyRequest extends ByLanguage {
  lobbyName: string;
  /** Decides the order of the games. */
  countryByIp: string;
}

const file = (url: string) => () => ({ url });
const localised =
  (stem: string) =>
  ({ lang }: ByLanguage) => ({ url: localisedFile(stem, lang) });

/** The files that single features read; those of the core services stand beside the cache. */
export const featureFilesApi = s3Api.injectEndpoints({
  endpoints: (build) => ({
    getAppConfig: build.query<AppConfig, ByLanguage>({ query: localised('/configs/app-config') }),
    getMobileAppQaConfig: build.query<MobileAppConfig, void>({
      query: file('/configs/mobile-app-qa-config.json'),
    }),
    getBlacklistedCountries: build.query<{ blacklist: string[] }, ByLanguage>({
      query: localised('/configs/blacklisted-countries'),
    }),
    getBlackListedStates: build.query<{ states: string[] }, ByLanguage>({
      query: localised('/configs/blacklisted-states'),
    }),
    getCountryDetails: build.query<CountryDetails, void>({ query: file('/configs/country-details.json') }),
    getResponsibleGamblingConfig: build.query<LimitsConfig, ByLanguage>({
      query: localised('/configs/limits-config'),
    }),
    getChatConfig: build.query<ChatAvailabilityConfig, void>({
      query: file('/configs/chat-config-global.json'),
    }),
    getBeginnerGuide: build.query<unknown, ByLanguage>({
      query: localised('/configs/beginner-guide'),
      transformResponse: ({ data }: { data?: unknown }) => data ?? null,
    }),
    getLobbyConfig: build.query<LobbyConfig, LobbyRequest>({
      query: ({ lobbyName, lang }) => ({
        url: localisedFile(`/lobby/${encodeURIComponent(lobbyName)}`, lang),
      }),
      transformResponse: (lobby: LobbyConfig, _, { countryByIp }) => ({
        ...lobby,
        sections: lobby.sections
          .map((section) => ({ ...section, games: sortGamesByPosition(section.games, countryByIp) }))
          .sort((one, other) => one.order - other.order),
      }),
    }),
  }),
});

export const {
  useGetAppConfigQuery,
  useGetMobileAppQaConfigQuery,
  useGetBlacklistedCountriesQuery,
  useGetBlackListedStatesQuery,
  useGetCountryDetailsQuery,
  useGetResponsibleGamblingConfigQuery,
  useGetChatConfigQuery,
  useGetBeginnerGuideQuery,
  useGetLobbyConfigQuery,
} = featureFilesApi;
