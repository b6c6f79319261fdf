import { CODE_VALIDITY, VERIFICATION_CODE } from '../back-office/verification';
import { JACKPOT_BRAND, JACKPOT_OPERATOR, JACKPOT_SOURCE } from '../jackpots/house';
import { localise } from '../world/localisation';
import type { World } from '../world/world';

/** Has its place in the side bar, not in the bottom bar. */
const liveCasino = { item: 'livecasino', hideIcon: true };

const navigation = {
  loggedOut: [
    'login',
    'casino',
    { item: 'signup', isButton: true, buttonType: 'primary' },
    'search',
    'more',
    liveCasino,
  ],
  loggedIn: [
    'home',
    'casino',
    { item: 'wallet', isButton: true, buttonType: 'primary' },
    'search',
    'more',
    liveCasino,
  ],
};

const sideBar = {
  top: {
    loggedOut: ['casino', 'livecasino', 'crashgames', 'promotions'],
    loggedIn: ['userDashboard', 'casino', 'livecasino', 'crashgames', 'promotions'],
  },
  bottom: { loggedOut: ['help'], loggedIn: ['help'] },
};

const authFlow = {
  login: 'custom',
  /** By the form that the platform layer configures. */
  registration: 'custom-v2',
  retryChecks: 3,
  accountVerification: { enabled: false },
  isMfaEnabled: true,
  marketingCommsEnabled: true,
  isPostRegisterModalEnabled: true,
};

/** Whoever has joined New Zealand's market since then proves an address or a number. */
const verifiedAuthFlow = {
  ...authFlow,
  accountVerification: {
    enabled: true,
    enableDate: '2026-02-01 00:00',
    method: 'emailOrSms',
    codeLength: VERIFICATION_CODE.length,
    codeValidityInMilliseconds: CODE_VALIDITY,
  },
};

/** Finland plays by bank: it identifies the player, pays and logs in, in one go. */
const bankAuthFlow = {
  ...authFlow,
  login: 'brite',
  registration: 'brite',
  isBriteAutoRegisterFlowEnabled: true,
};

/** The answer of the configuration endpoint for whoever asks from where the visitor is. */
export function buildRemoteConfig({ origin, jackpotHost, jackpots, settings, visitor }: World) {
  const { market, license } = localise({}, visitor);
  return {
    lang: market,
    country: visitor.country,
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
    faqContactUsTogglerCountries: ['ca'],
    // India still has the form of two steps.
    authFlows: {
      default: authFlow,
      fi: bankAuthFlow,
      in: { ...authFlow, registration: 'custom' },
      nz: verifiedAuthFlow,
    },
    features: {
      sessionTransactions: { enabled: true },
      tncAckModal: { enabled: true },
      locationCheck: { enabled: false },
    },
    featuresByLegislation: { locationCheck: ['ontario'] },
    psPartnerId: settings.partnerID,
    thrillTech: {
      host: jackpotHost,
      operatorId: JACKPOT_OPERATOR,
      brandId: JACKPOT_BRAND,
      protocol: 'http',
      sources: JACKPOT_SOURCE,
      poolingMs: jackpots.pollingTime,
    },
    sessionInactivity: { en: { enabled: true } },
  };
}
