import { BRITE_TXN_TYPES } from '#/constants/payments';
import { BuildEnv } from '#/core/config/build-env';
import { normalizePath } from '#/core/utils/urls';

/** The page that runs a bank transaction. */
export const getBriteUri = () => normalizePath(BuildEnv.appConfig.host, '/mobileApp/brite');

/** Where an outside bank page returns to. */
export const getBriteRedirectUri = () => normalizePath(getBriteUri(), '/redirect');

/** What a pay-and-play request says about this app; an amount of 0 only logs the player in. */
export function getStaticBritePayload(amount: number) {
  const [appLink] = BuildEnv.appConfig.deeplinkingPrefixes;
  return {
    txnType: amount ? BRITE_TXN_TYPES.DEPOSIT : BRITE_TXN_TYPES.LOGIN,
    successURL: appLink,
    failureURL: appLink,
    deepLinkRedirectUrl: appLink,
    productId: 'CASINO',
    channelId: 'native',
    subChannel: 'Android',
    osBrowserType: 'Chrome',
    redirectURL: getBriteRedirectUri(),
  };
}
