import { Linking } from 'react-native';
import { EMAIL_PATTERN } from '#/constants/formats';
import { BuildEnv } from '#/core/config/build-env';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { service } from '#/core/services';
import { removeHttpsPrefix } from '#/core/utils/urls';
import { useNavigation } from './use-navigation';
import { ROUTING_ARRAY } from './web-routes';

/** Follows what the operator wrote into a menu or footer: an address, a page outside or a place in the app. */
export function useFooterLinkOnPressHandler() {
  const { navigate } = useNavigation();
  const follow = (link?: string): void => {
    if (!link) return;
    if (isEmailLink(link)) {
      service('support')?.openEmail(link);
    } else if (isHelpCenterLink(link)) {
      service('support')?.presentHelpCenter();
    } else if (link.startsWith('http') && !service('links')?.internalLinkCheck(link)) {
      openOutside(link);
    } else {
      const target = service('links')?.detectActionByLink(link);
      if (target) navigate(target.screen, target.params);
    }
  };
  return [follow] as const;
}

/** Whether a configured link leads anywhere; an empty one passes and does nothing. */
export function shouldIncludeLink(link?: string): boolean {
  if (link === undefined) return false;
  const isRoute = ROUTING_ARRAY.some(({ web }) => web.includes(link) || link.endsWith(web));
  return isRoute || isEmailLink(link) || link.includes('https');
}

const isEmailLink = (link: string) => link.startsWith('mailto:') || EMAIL_PATTERN.test(link.trim());

function isHelpCenterLink(link: string): boolean {
  const { helpCenterHost } = BuildEnv.appConfig;
  return Boolean(helpCenterHost) && removeHttpsPrefix(link).split(/[/?#]/)[0] === helpCenterHost;
}

const openOutside = (link: string) =>
  Linking.openURL(link).catch((failure) =>
    getLogger().error(new AppError(`Linking error, could not open ${link}`, 'LinkingError', failure)),
  );
