import { EMAIL_PATTERN } from '#/constants/formats';
import { BuildEnv } from '#/core/config/build-env';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { service } from '#/core/services';
import { removeHttpsPrefix } from '#/core/utils/urls';
import { withoutQuery } from '#/platform/web-view/page-address';
import { leaveApp } from './leave-app';
import { RootNavigation } from './root-navigation';
import type { NavigationTarget } from './routes';

interface Options {
  /** Where a link to a page of ours that nobody knows leads; by default to the notice that there is none. */
  fallback?: NavigationTarget | null;
  /** Closes the modals that are open first, for a link that takes the player elsewhere. */
  closesModals?: boolean;
}

/**
 * Follows what the operator wrote into a menu, a text or behind a button: an address, a page outside, the help centre
 * or a place in the app. Tells that place.
 */
export async function followLink(
  link: string | undefined,
  { fallback, closesModals = false }: Options = {},
): Promise<NavigationTarget | undefined> {
  if (!link || isUnsafe(link)) return undefined;
  const support = service('support');
  if (support && isEmailLink(link)) {
    support.openEmail(link);
  } else if (support && isHelpCenterLink(link)) {
    support.presentHelpCenter();
  } else if (leadsOutside(link)) {
    openOutside(isEmailAddress(link) ? `mailto:${link.trim()}` : link);
  } else {
    const target = service('links')?.detectActionByLink(link, fallback);
    if (!target) return undefined;
    if (closesModals) await RootNavigation.popToTop();
    RootNavigation.open(target);
    return target;
  }
  return undefined;
}

const isEmailAddress = (link: string) => EMAIL_PATTERN.test(link.trim());
export const isEmailLink = (link: string) => link.startsWith('mailto:') || isEmailAddress(link);

/** Addresses that a browser would run or read from the device, whatever blanks are hidden in them. */
const isUnsafe = (link: string) =>
  /^(javascript|vbscript|data|file|blob|content):/i.test(link.replace(/[^!-~]/g, ''));

/** A text without a scheme is a page of ours. */
const leadsOutside = (link: string) =>
  isEmailAddress(link) || (/^[a-z][a-z\d+.-]*:/i.test(link) && !service('links')?.internalLinkCheck(link));

function isHelpCenterLink(link: string): boolean {
  const { helpCenterHost } = BuildEnv.appConfig;
  return Boolean(helpCenterHost) && removeHttpsPrefix(link).split(/[/?#]/)[0] === helpCenterHost;
}

/** Also a page of ours, which opens in the browser then. */
export async function openOutside(link: string): Promise<void> {
  try {
    await leaveApp(link);
  } catch (failure) {
    // The player has closed the choice of apps.
    if ((failure as { code?: unknown } | undefined)?.code === 'EUNSPECIFIED') return;
    getLogger().error(
      new AppError(`Linking error, could not open ${withoutQuery(link)}`, 'LinkingError', failure),
    );
  }
}
