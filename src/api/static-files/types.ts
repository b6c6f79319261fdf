import { LimitPeriods, LimitTypes, PREFIX } from '#/constants/limits';
import {
  anything,
  country,
  flag,
  id,
  list,
  number,
  record,
  type Served,
  scalar,
  tableBy,
  tableOf,
  text,
  withDefaults,
} from '#/core/served/shapes';

const lobbyGameReference = record(
  {
    id,
    /** By country code; "ROW" holds for every other country. */
    positions: tableBy(country, number),
  },
  ['id'],
);
export type LobbyGameReference = Served<typeof lobbyGameReference>;

const lobbySection = withDefaults(
  record(
    {
      id,
      name: text,
      /** The title that players see. */
      localizedName: text,
      order: number,
      games: list(lobbyGameReference),
      mobileRowCount: number,
      showSeeAll: flag,
      isDisplayedInMenu: flag,
    },
    ['id', 'games'],
  ),
  { name: '' },
);
export type LobbySectionConfig = Served<typeof lobbySection>;

/** Without sections of its own a lobby still offers the whole catalogue. */
export const lobbyConfig = record({
  sections: list(lobbySection),
  showLastPlayedGames: flag,
  showAllGames: flag,
});
export type LobbyConfig = Served<typeof lobbyConfig>;

const limitSetting = record({
  isDefault: flag,
  isZeroAllowed: flag,
  periods: tableOf(Object.values(LimitPeriods), record({ isDefault: flag, options: list(number) })),
  /** Milliseconds between the pings of a gameplay session. */
  pingIntervalInMs: number,
});
export type LimitSetting = Served<typeof limitSetting>;

const pauseSetting = record({
  isDefault: flag,
  options: list(withDefaults(record({ value: number, unit: text, isDefault: flag }, ['unit']), { value: 0 })),
});

export const limitsConfig = record({
  responsible_gambling: record({
    areSettingsEnabled: flag,
    arePausesEnabled: flag,
    areExistingLimitsAvailable: flag,
    settings: tableOf(Object.values(LimitTypes), limitSetting),
    pauses: tableOf(Object.values(PREFIX), pauseSetting),
  }),
});
export type LimitsConfig = Served<typeof limitsConfig>;

/** Only false closes a way to support, not a text or a number that stands for it. */
export const chatAvailabilityConfig = record({ isIntercomOperational: scalar, isEmailOperational: scalar });

export const countryDetails = record(
  {
    /** `code` is the calling code. */
    countryList: list(record({ iso: country, name: text, code: text }, ['iso', 'name', 'code'])),
  },
  ['countryList'],
);
export type CountryDetails = Served<typeof countryDetails>;

export const blacklistedCountries = record({ blacklist: list(country) }, ['blacklist']);
export const blacklistedStates = record({ states: list(text) }, ['states']);

export const beginnerGuide = record({ data: anything });
