export const ALL_GAMES_CATEGORY = 'all';
export const PRODUCT_LIVECASINO = 'live-casino';

/** External keys of game providers. */
export const VENDORS = {
  netEnt: 'netent',
  playnGO: 'playngo',
  pragmaticPlay: 'pragmaticplay',
  tvbet: 'tvbet',
} as const;

export const AGGREGATORS = { hub88: 'Hub88', evolution: 'Evolution' } as const;

/** Where a pressed game tile stood. */
export const GAME_THMB_SECTION = {
  ALL_TIME_HIGHTS: 'all-time-highs',
  BIG_WINNER: 'big-winner',
  LANDER_LIVE_GAMES: 'lander-live-games',
  LANDER_SWIPEABLE_GAMES: 'lander-swipeable-games',
  LANDER_GAME: 'lander-games',
  LANDER_SEARCH: 'lander-search',
  LANDER_GAME_PREVIEW: 'lander-game-preview',
  LANDER_GAME_SECTION: 'lander-game-section',
  PACHINKO: 'pachinko',
  SEARCH_GAMES: 'search-games',
  SEARCH_GAMES_DETAILED: 'search-games-detailed',
  RAFFLE_BOOSTER: 'raffle-booster',
  DASHBOARD_GAMES: 'dashboard-games',
  LAST_PLAYED_GAMES: 'last-played-games',
  LOBBY_CATEGORY: 'lobby-category',
  LOBBY_CASINO: 'lobby-casino',
  LOBBY_LIVE_CASINO: 'lobby-live-casino',
  LOBBY_CRASH_GAMES: 'lobby-crash-games',
  LOBBY_V2_GAMES_SECTION: 'lobby-v2-games-section',
  LANDER_GAMES_PREVIEW_V2: 'lander-games-preview-v2',
  SEO_PAGE_GAMES_LIST: 'seo-page-games-list',
  SEO_GAMES_PREVIEW: 'seo-games-preview',
  DEPRECATED_STATIC_CONTENT: 'deprecated-static-content',
  DEPRECATED_GAME_CATEGORY_WITH_FETCH: 'deprecated-game-category-with-fetch',
  UNKNOWN: 'unknown',
} as const;
