import type { GameLaunchInfo } from '#/api/platform-layer/games';
import { NET_ENT_EXCLUDED_AGGREGATORS_LIST, VENDORS } from '#/constants/games';
import { BuildEnv } from '#/core/config/build-env';
import type { WebViewSource } from '#/platform/web-view/types';
import { MissingGameError } from './game-errors';
import { getLobbyUrl, normalizelaunchUrl } from './launch-url';
import { prepareNetEntHtmlSource, prepareTvBetHtmlSource, type SessionConfig } from './provider-pages';

/** What the web view loads: the provider's page, or one that the app writes around the provider's script. */
export function getLaunchSource(info: GameLaunchInfo, lobbyName?: string): WebViewSource {
  const { launchUrl, sessionConfig = {}, provider, name, mobileGameId, aspectRatio, isLiveGame } = info;
  const vendor = provider?.externalKey;
  if (launchUrl) return { uri: normalizelaunchUrl(launchUrl, lobbyName, vendor) };

  const aggregator = provider?.aggregator;
  const meta = { gameName: name, gameVendor: vendor, mobileGameId, aspectRatio, isLiveGame, aggregator };
  const lobbyUrl = getLobbyUrl(lobbyName);
  if (vendor === VENDORS.tvbet) {
    const { domain, operatorId, token, language, symbol } = sessionConfig;
    const server = domain || BuildEnv.appConfig.tvBetServer;
    const own = {
      server,
      clientId: operatorId,
      tokenAuth: token,
      lng: language,
      game_id: symbol,
      exitUrl: lobbyUrl,
    };
    return getProviderPage(prepareTvBetHtmlSource, { ...sessionConfig, ...meta, ...own }, server);
  }
  if (vendor === VENDORS.netEnt && !NET_ENT_EXCLUDED_AGGREGATORS_LIST.includes(aggregator ?? '')) {
    const config = { ...sessionConfig, lobbyURL: lobbyUrl, ...meta };
    return getProviderPage(prepareNetEntHtmlSource, config, sessionConfig.staticServer);
  }
  throw new MissingGameError({ vendor, aggregator });
}

/** The provider's script runs beside the player's session, so it has to come over a safe connection. */
function getProviderPage(prepare: (config: SessionConfig) => string, config: SessionConfig, server: unknown) {
  if (!/^https:\/\//i.test(String(server))) throw new MissingGameError({ vendor: config.gameVendor });
  return { html: prepare(config) };
}
