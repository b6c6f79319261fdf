/*
 * Builds the whole HTML document in which a provider's own script starts its game. Each builder
 * picks the fields its provider expects out of the session configuration, then hands getPage the
 * element for the game, the address of the script and the code to run. Values enter attributes
 * through toAttribute and code through toScript, since the two places need different escaping.
 */
import { toScript } from '#/platform/web-view/page-scripts';

/** A provider's session configuration: what it holds is between the provider and the platform layer. */
export type SessionConfig = Record<string, unknown>;

/**
 * One pass replaces the characters, so the ampersand of a fresh entity is not escaped again.
 */
const ENTITIES: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };
const toAttribute = (value: unknown) =>
  String(value).replace(/[&<>"]/g, (character) => ENTITIES[character] ?? '');

/**
 * Escapes the script address itself but inserts box and run as they come, so callers must escape
 * what they put there. The external script stands first because run uses what it defines.
 */
const getPage = (box: string, script: string, run: string) => `<!doctype html>
<html>
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, minimum-scale=1, maximum-scale=1, minimal-ui, viewport-fit=contain">
<meta name="apple-mobile-web-app-capable" content="yes">
<style>html, body { height: 100%; margin: 0; background: #000 }</style>
</head>
<body>
${box}
<script src="${toAttribute(script)}"></script>
<script>${run}</script>
</body>
</html>`;

/**
 * Names both the element and the containerId, which must agree for the frame to find its place.
 */
const TVBET_ELEMENT = 'tvbet-game';

export function prepareTvBetHtmlSource(config: SessionConfig): string {
  const { clientId, exitUrl, floatTop, game_id, lng, tokenAuth, server } = config;
  const frame = { clientId, exitUrl, floatTop, game_id, lng, tokenAuth, containerId: TVBET_ELEMENT, server };
  return getPage(
    `<div style="width: 1px; height: 1px; min-width: 100%; min-height: 100%; overflow: auto"><div id="${TVBET_ELEMENT}" style="width: 100%; height: 100%"></div></div>`,
    `${server}assets/frame.js`,
    `new TvbetFrame(${toScript(frame)});`,
  );
}

const NETENT_SANDBOX = [
  'allow-scripts',
  'allow-popups',
  'allow-popups-to-escape-sandbox',
  'allow-top-navigation',
  'allow-top-navigation-by-user-activation',
  'allow-same-origin',
  'allow-forms',
  'allow-pointer-lock',
].join(' ');

export function prepareNetEntHtmlSource(config: SessionConfig): string {
  // The default applies to an undefined target alone. The name is written twice below, once as an
  // attribute and once in the code, and both must yield the same id.
  const { gameId, sessionId, walletMode, targetElement = 'netEntGame', casinoBrand, liveCasinoHost } = config;
  const launch = {
    width: '100%',
    height: '100%',
    gameId,
    lobbyURL: '#',
    sessionId,
    walletMode,
    targetElement,
    casinoBrand,
    launchType: 'iframe',
    enforceRatio: false,
    iframeSandbox: NETENT_SANDBOX,
    gameServerURL: config.gameServer,
    staticServerURL: config.staticServer,
    applicationType: 'browser',
    allowHtmlEmbedFullScreen: true,
    // The layer writes a missing host as a text.
    ...(liveCasinoHost && liveCasinoHost !== 'null' ? { liveCasinoHost } : {}),
  };
  // The launch options carry a bare # as lobby; the listener does the leaving, by sending the page
  // to the configured lobbyURL.
  return getPage(
    `<div style="width: 100%; height: 100%"><div id="${toAttribute(targetElement)}" style="width: 100%; height: 100%"></div></div>`,
    `${config.staticServer}/gameinclusion/library/gameinclusion.js`,
    `netent.launch(${toScript(launch)}, function (game) {
  game.addEventListener('goToLobby', function () { window.location.href = ${toScript(config.lobbyURL)}; });
});`,
  );
}
