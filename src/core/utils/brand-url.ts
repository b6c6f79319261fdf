import { App } from '#/core/app-context';
import { normalizePath } from './urls';

/** Makes a path an address on the brand's web site; whole addresses are only tidied. */
export const addBrandDomainPrefix = (pathOrUrl: string) =>
  /^https?:\/\//i.test(pathOrUrl)
    ? normalizePath(pathOrUrl)
    : normalizePath(App.instance().brandDomain, pathOrUrl);
