/*
 * Maps website addresses to screens or actions of the app, by regular expressions in a list whose
 * order decides. Three helpers build the common shapes: a pattern for a whole page, the target of
 * a tab, and an account route that needs a login. Routes with a captured part name it through
 * dynamicParam, either on the route itself or within its params.
 */
import type { MobileAppRoute } from '../../src/core/static-config/types';

/**
 * Matches the whole path, with or without a closing slash, and lets a query follow: 'casino' fits
 * /casino, /casino/ and /casino?a=1, but not /casino/new. So 'account' does not swallow
 * 'account/settings'. The path is itself part of the expression, hence the brackets around
 * faq|help, without which the alternatives would split the whole pattern. With the optional
 * 'my-space' it also fits "/?terms=true", so that route has to stay last, behind those that look
 * for a query.
 */
const page = (path: string) => `^/${path}/?(\\?|$)`;
/**
 * The outer screen is the navigator that holds the tabs, the inner one the tab to open in it. The
 * result is spread into a route beside its pattern.
 */
const tab = (screen: string) => ({ screen: 'TabStack', params: { screen } });
/**
 * Without params the spread adds nothing, so the key is absent rather than undefined. With {
 * method: 'identity' } the inner params become { screen: 'KYCUploadingModal', params: { method:
 * 'identity' } }: the first level addresses the stack, the second the screen within it.
 */
const account = (path: string, screen: string, params?: object): MobileAppRoute => ({
  pattern: page(path),
  loginRequired: true,
  screen: 'AccountStack',
  params: { screen, ...(params && { params }) },
});

/** What the website's addresses stand for in the app; the first that matches counts. */
export const mobileAppRoutes: { routes_list: MobileAppRoute[] } = {
  routes_list: [
    { pattern: '^/?\\??login', loginRequired: false, screen: 'LoginModal' },
    { pattern: '^/?\\??cashier', loginRequired: true, screen: 'CashierRouterModal' },
    {
      pattern: page('deposit'),
      loginRequired: true,
      screen: 'CashierRouterModal',
      params: { offerBonusSelectionModal: true },
    },
    { pattern: page('register'), loginRequired: false, screen: 'RegistrationModal' },
    { pattern: page('casino'), ...tab('CasinoTab') },
    { pattern: page('live-casino'), ...tab('LiveCasinoTab') },
    { pattern: page('crash-games'), ...tab('CrashGamesTab') },
    {
      pattern: '^/games/([^/?]+)',
      screen: 'GameScreen',
      previewScreen: 'GamePreviewScreen',
      dynamicParam: 'game',
    },
    {
      pattern: '^/splash-games/([^/?]+)',
      loginRequired: true,
      screen: 'SplashGameModal',
      dynamicParam: 'id',
    },
    {
      pattern: '^/promotions/([^/?]+)',
      screen: 'PromotionsStack',
      params: { screen: 'PromotionModal', dynamicParam: 'promotionIdentifier' },
    },
    { pattern: page('promotions'), screen: 'PromotionsStack' },
    { pattern: '^/?\\??terms=true', screen: 'TncModal' },
    { pattern: '^/?\\??privacy=true', screen: 'PrivacyPolicyModal' },
    { pattern: '^/?\\??bonus=true', screen: 'BonusPolicyModal' },
    { pattern: page('terms-and-conditions'), screen: 'TncModal' },
    { pattern: page('privacy-policy'), screen: 'PrivacyPolicyModal' },
    { pattern: page('bonus-policy'), screen: 'BonusPolicyModal' },
    { pattern: page('responsible-gambling'), screen: 'ResponsibleGamblingModal' },
    {
      pattern: '^/(?:faq|help)/([^/?]+)',
      screen: 'FAQStack',
      params: { screen: 'FAQCategoryModal', dynamicParam: 'categoryId' },
    },
    { pattern: page('(?:faq|help)'), screen: 'FAQStack', params: { screen: 'FAQCategoriesModal' } },
    { pattern: page('chat'), action: 'openChat' },
    { pattern: page('help-center'), action: 'openHelpCenter' },
    { pattern: page('blog'), action: 'externalLink' },
    account('account', 'AccountMenuModal'),
    account('account/settings', 'SettingsMenuModal'),
    account('account/my-profile', 'ProfileModal'),
    account('account/transactions', 'TransactionsCategoriesModal'),
    account('account/bonuses', 'BonusesModal'),
    account('account/verification', 'KYCVerificationModal'),
    account('account/verification/identity', 'KYCUploadingModal', { method: 'identity' }),
    account('account/verification/address', 'KYCUploadingModal', { method: 'address' }),
    account('account/verification/payment', 'KYCUploadingModal', { method: 'paymentInstrument' }),
    account('account/verification/source-of-income', 'KYCUploadingModal', { method: 'sourceOfIncome' }),
    account('communication', 'CommunicationModal'),
    account('password', 'PasswordModal'),
    account('mfa', 'MFAMainModal'),
    account('gambling-settings', 'GamblingLimitsInitialModal'),
    account('gambling-pause', 'GamblingPausesInfoModal'),
    { pattern: page('(?:my-space)?'), ...tab('HomeTab') },
  ],
};
