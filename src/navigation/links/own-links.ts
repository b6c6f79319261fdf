import { App } from '#/core/app-context';
import { BuildEnv } from '#/core/config/build-env';

/** The attribution service's own short links lead through its server. */
const ATTRIBUTION_LINK_DOMAIN = 'onelink.me';

const { appConfig, BRAND_LOWERCASE } = BuildEnv;
const OWN_BEGINNINGS = ['/', '?', '#', 'about:///', `${BRAND_LOWERCASE}://`];

/** Whether a link belongs to the app. The website's are known by scheme and host, never by how they look. */
export function internalLinkCheck(link: string): boolean {
  if (link.includes(ATTRIBUTION_LINK_DOMAIN)) return false;
  if (OWN_BEGINNINGS.some((beginning) => link.toLowerCase().startsWith(beginning))) return true;
  const address = parseWebAddress(link);
  return address !== undefined && getOwnSites().some((site) => isOnSite(address, site));
}

const getOwnSites = (): URL[] =>
  [appConfig.brandWebsiteUrlPattern, App.instance().brandDomain, ...(appConfig.deeplinkingPrefixes ?? [])]
    .map(parseWebAddress)
    .filter((site) => site !== undefined);

function parseWebAddress(text: string | undefined): URL | undefined {
  if (!text || !/^https?:/i.test(text)) return undefined;
  try {
    return new URL(text);
  } catch {
    return undefined;
  }
}

const isOnSite = (address: URL, site: URL) =>
  address.protocol === site.protocol &&
  (address.host === site.host || address.host.endsWith(`.${site.host}`)) &&
  address.pathname.startsWith(site.pathname);
