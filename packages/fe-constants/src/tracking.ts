import { mirror, type ValueOf } from './table';

/** Event kinds: the names under which reports reach analytics. */
export const Event = mirror('Transaction', 'SiteEvent', 'UiInteraction', 'UiModal', 'Error');

export const EventSiteEventLabel = mirror(
  'AppReady',
  'LoggedIn',
  'AutoLogIn',
  'AuthRestored',
  'LoggedOut',
  'SessionExpired',
  'Registration',
  'CustomSession',
  'BriteAmountSelectorShown',
  'Brite3rdPartyPageShown',
  'BriteRegistrationProfileCompleted',
  'ElementPresented',
  'UserSessionId',
  'GeoLocsSession',
  'GeoLocsPermission',
  'OcrCheck',
  'MissingProfileInfo',
  'UserNotifications',
);

export const EventTransactionLabel = mirror(
  'DepositCompleted',
  'WithdrawalRequestCompleted',
  'WithdrawalCancelled',
);

export const EventTransactionCashier = mirror(
  'BriteCashier',
  'OstrixCashier',
  'PiqCashier',
  'NotificationBar',
  'SideBar',
);

export const EventTransactionStatus = mirror(
  'Successful',
  'Failed',
  'WaitingInput',
  'Cancelled',
  'Errored',
  'Processing',
  'WaitingApproval',
  'Unknown',
);

export const EventTransactionMethod = mirror('Deposit', 'Withdrawal');

export const EventUiModalBriteLabel = mirror(
  'BriteCashier',
  'BritePostLogin',
  'BriteIframe',
  'BriteAmountSelector',
  'BriteRegisterDepositInfo',
  'BriteMissingProfileInfo',
  'BritePostMissingInfo',
);

export const EventUiModalLabel = {
  ...EventTransactionCashier,
  ...EventUiModalBriteLabel,
  ...mirror(
    'Login',
    'MarketSuggestion',
    'CookiePolicy',
    'PrivacyPolicy',
    'TermsAndConditions',
    'Search',
    'WelcomeOffer',
    'BonusesWallet',
    'Promotion',
    'Faq',
    'InstantBonus',
    'UserBonuses',
    'AccountVerification',
    'Account',
    'Registration',
    'RegisterPopUpModal',
    'SmartBanner',
  ),
} as const;

export const EventUiModalAction = mirror('Open', 'Close');

/** Why the bonus wallet closed. */
export const EventBonusWalletCloseAction = mirror('Abandoned', 'DepositWithBonus', 'DepositWithoutBonus');

export const EventInteractionSite = mirror(
  'None',
  'AccountVerificationChangeMethod',
  'RegistrationStepChanged',
  'RegistrationAbandoned',
  'BriteAuthStep',
  'BriteAmountSelector',
  'Notification',
  'TrackableElementInteraction',
  'AccountVerificationRequested',
  'AccountVerificationCompleted',
  'GameSearch',
  'Consents',
  'SelfExclusion',
  'GameThumbClick',
  'Bonus',
  'GamblingLimitRemoval',
);

export const EventInteractionOstrixCashier = mirror(
  'OstrixCashierFallbackMethod',
  'OstrixCashierInfoMessage',
  'OstrixCashierContactUs',
  'OstrixCashierOpenActiveBonuses',
  'OstrixCashierViewChanged',
  'OstrixCashierPaymentMethodSelected',
  'OstrixCashierInitiateTransaction',
);

export const EventInteractionLabel = { ...EventInteractionSite, ...EventInteractionOstrixCashier } as const;

export const EventInteractionOstrixCashierContactUsType = { Email: 'email', Chat: 'chat' } as const;

export const EventBonusInteractionMode = { Claim: 'claim', Forfeit: 'forfeit', Buy: 'buy' } as const;

export const EventBriteFlowStartMode = mirror('AuthenticateWithDeposit', 'AuthenticateWithoutDeposit');

export const EventErrorLabel = mirror(
  'LoginFailed',
  'BriteTxFailed',
  'RegistrationFailed',
  'RegistrationFieldValidationError',
);

/** Short codes of the operator's brands in analytics; a brand without one reports none. */
export const EVENT_BRAND_CODE = { Unknown: '' } as const;

export type EventSiteEventLabel = ValueOf<typeof EventSiteEventLabel>;
export type EventTransactionLabel = ValueOf<typeof EventTransactionLabel>;
export type EventTransactionCashier = ValueOf<typeof EventTransactionCashier>;
export type EventTransactionStatus = ValueOf<typeof EventTransactionStatus>;
export type EventTransactionMethod = ValueOf<typeof EventTransactionMethod>;
export type EventUiModalAction = ValueOf<typeof EventUiModalAction>;
export type EventBonusWalletCloseAction = ValueOf<typeof EventBonusWalletCloseAction>;
export type EventInteractionLabel = ValueOf<typeof EventInteractionLabel>;
export type EventInteractionOstrixCashierContactUsType = ValueOf<
  typeof EventInteractionOstrixCashierContactUsType
>;
export type EventBonusInteractionMode = ValueOf<typeof EventBonusInteractionMode>;
export type EventBriteFlowStartMode = ValueOf<typeof EventBriteFlowStartMode>;
export type EventErrorLabel = ValueOf<typeof EventErrorLabel>;
