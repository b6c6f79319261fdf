import { StandardLobbies, VENDORS } from '#/constants/games';
import { addBrandDomainPrefix } from '#/core/utils/brand-url';

/** Where a game sends players who leave it, under the names that the providers have for it. */
const WAYS_OUT = [
  'exit_url',
  'lobbyUrl',
  'websiteUrl',
  'homeurl',
  'lobby',
  'lobbyurl',
  'cashierUrl',
  'reloadgame',
];

/** An address that the app never loads: a game that goes there has been left. */
export const getLobbyUrl = (lobbyName: string = StandardLobbies.Casino): string =>
  addBrandDomainPrefix(lobbyName);

/** Leads the game's links out to the app's own lobby. Every other parameter stays as the provider wrote it. */
export function normalizelaunchUrl(launchUrl: string, lobbyName?: string, vendor?: string): string {
  const [, base = '', query, fragment = ''] = launchUrl.match(/^([^?#]*)(?:\?([^#]*))?(#.*)?$/s) ?? [];
  if (!query) return base + fragment;
  const lobby = encodeURIComponent(getLobbyUrl(lobbyName));
  const parameters = query
    .split('&')
    .filter(Boolean)
    .map((parameter) => {
      const [, name = '', value = ''] = parameter.match(/^([^=]*)=?(.*)$/s) ?? [];
      const isWayOut = vendor !== VENDORS.pragmaticPlay && value && WAYS_OUT.includes(name);
      return { name, text: isWayOut ? `${name}=${lobby}` : parameter };
    })
    .sort((a, b) => Number(a.name > b.name) - Number(a.name < b.name));
  return `${base}?${parameters.map(({ text }) => text).join('&')}${fragment}`;
}
