/*
 * Adds the configuration and lobby files to the cache of served files and exports hooks for
 * reading them. Apart from the lobby, each endpoint comes from a helper that takes a path, a
 * patience and a shape. The lobby builds its own request and sorts its sections and games as the
 * answer arrives, so that the readers find them in order.
 */
import { mobileAppConfigFile } from '#/core/app-slice/types';
import { appConfig } from '#/core/remote-config/app-config';
import { s3Api } from '#/core/requests/caches';
import { type ByLanguage, globalFile, localisedFile, marketFile } from '#/core/requests/served-files';
import { served } from '#/core/served/read-served';
import { layer } from '#/core/served/shapes';
import { sortGamesByPosition } from './game-order';
import {
  beginnerGuide,
  blacklistedCountries,
  blacklistedStates,
  chatAvailabilityConfig,
  countryDetails,
  type LobbyConfig,
  limitsConfig,
  lobbyConfig,
} from './types';

interface LobbyRequest extends ByLanguage {
  /**
   * Becomes part of the file name: "casino" in "fr-ca" is read from `/lobby/casino_fr_CA.json`.
   */
  lobbyName: string;
  /** Decides the order of the games. */
  countryByIp: string;
}

/**
 * The rank of a section without an order. Two of these subtract to 0, where two infinities would
 * give NaN and upset the sort.
 */
const LAST = Number.MAX_VALUE;

/** The files that single features read; those of the core services stand beside the cache. */
export const featureFilesApi = s3Api.injectEndpoints({
  endpoints: (build) => ({
    getAppConfig: build.query(marketFile('/configs/app-config', 'long', layer(appConfig))),
    getMobileAppQaConfig: build.query(
      globalFile('/configs/mobile-app-qa-config.json', 'long', mobileAppConfigFile),
    ),
    getBlacklistedCountries: build.query(
      marketFile('/configs/blacklisted-countries', 'long', blacklistedCountries),
    ),
    getBlackListedStates: build.query(marketFile('/configs/blacklisted-states', 'long', blacklistedStates)),
    getCountryDetails: build.query(globalFile('/configs/country-details.json', 'long', countryDetails)),
    getResponsibleGamblingConfig: build.query(marketFile('/configs/limits-config', 'long', limitsConfig)),
    getChatConfig: build.query(
      globalFile('/configs/chat-config-global.json', 'late', chatAvailabilityConfig),
    ),
    getBeginnerGuide: build.query(
      marketFile('/configs/beginner-guide', 'late', beginnerGuide, ({ data }) => data ?? null),
    ),
    getLobbyConfig: build.query<LobbyConfig, LobbyRequest>({
      // The name is encoded, so that a slash or question mark in it cannot change the path. The
      // country stays out of the address; only the sorting below uses it.
      query: ({ lobbyName, lang }) => ({
        url: localisedFile(`/lobby/${encodeURIComponent(lobbyName)}`, lang),
        patience: 'long',
        // The lobby itself says so, and offers another try.
        showToastOnNetworkError: false,
      }),
      transformResponse(answer: unknown, meta, { countryByIp }) {
        const lobby = served(lobbyConfig)(answer, meta);
        // `map` makes a new array, so the sort in place leaves the checked answer as it was.
        // Orders 3, none and 1 come out as 1, 3, none; equal ones keep the order of the file.
        const sections = (lobby.sections ?? [])
          .map((section) => ({ ...section, games: sortGamesByPosition(section.games, countryByIp) }))
          .sort((one, other) => (one.order ?? LAST) - (other.order ?? LAST));
        return { ...lobby, sections };
      },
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
  useGetLobbyConfigQuery,
} = featureFilesApi;
