import { localise } from '../world/localisation';
import type { World } from '../world/world';

const navigation = {
  loggedOut: [
    'casino',
    'search',
    { item: 'signup', isButton: true, buttonType: 'primary', hideIcon: true },
    'promotions',
    'moremenu',
  ],
  loggedIn: [
    'casino',
    'search',
    { item: 'deposit', isButton: true, buttonType: 'primary', hideIcon: true },
    'userdashboard',
    'moremenu',
  ],
};

const sideBar = {
  top: {
    loggedOut: ['casino', 'livecasino', 'promotions'],
    loggedIn: ['casino', 'livecasino', 'promotions', 'userdashboard'],
  },
  middle: { loggedIn: ['wallet', 'myaccount', 'settings'], loggedOut: ['beginnerguide'] },
  bottom: { loggedOut: ['chat', 'help'], loggedIn: ['chat', 'help', 'logout'] },
};

/** The answer of the configuration endpoint for whoever asks from where the visitor is. */
export function buildRemoteConfig({ origin, settings, visitor }: World) {
  const { market, license } = localise({}, visitor);
  return {
    lang: market,
    country: visitor.country.toLowerCase(),
    countryRegion: visitor.region,
    ip: visitor.ip,
    legislationByIp: license,
    region: { navigation: { default: { mobile: navigation } }, sideBar: { default: { mobile: sideBar } } },
    middlewareConfig: { assetsOrigin: origin, wsUrl: origin },
    middlewareImageHost: origin,
    paymentIq: {
      merchantId: { default: 'sandbox' },
      baseUrl: `${origin}/cashier`,
      labelId: 'sandbox',
      productId: 'CASINO',
    },
    faqContactUsTogglerCountries: [],
    authFlows: {
      default: {
        login: 'custom',
        registration: 'custom',
        retryChecks: 3,
        accountVerification: { enabled: false },
        isMfaEnabled: true,
        marketingCommsEnabled: true,
        isPostRegisterModalEnabled: true,
      },
    },
    features: {
      sessionTransactions: { enabled: true },
      tncAckModal: { enabled: true },
      locationCheck: { enabled: false },
    },
    featuresByLegislation: {},
    psPartnerId: settings.partnerID,
    thrillTech: {
      host: new URL(origin).host,
      operatorId: 'sandbox',
      brandId: 'zevlora',
      protocol: 'http',
      sources: [],
    },
    sessionInactivity: { en: { enabled: true } },
  };
}
