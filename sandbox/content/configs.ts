import type { World } from '../world/world';
import { countryList } from './countries';
import { appPackage } from './app-package';
import { mobileAppRoutes } from './mobile-app-routes';

/** `/configs/…`: the operator's published configuration, global files first, then the ones of a market. */
type Config = (world: World) => unknown;

const currencies = { EUR: '€', CAD: 'C$', NOK: 'kr', NZD: 'NZ$', INR: '₹', USD: '$' };

export const globalConfigs: Record<string, Config> = {
  'country-details': () => ({ countryList }),
  'mobile-app-global-config': ({ switches }) => ({
    current_version: '5.1.4',
    minium_application_version: '5.0.0',
    zip_download_url: '/ext/download/apps/Zevlora.zip',
    apk_sha256: appPackage.digest,
    feature_flags: {
      active_cashback: true,
      all_time_highs: true,
      app_config_registration: true,
      bottom_nav_with_buttons: false,
      confirm_user_details_screen: true,
      dashboard_notifications: true,
      dashboard_pending_deposits: true,
      fcm_tokens_collection: true,
      gtm: true,
      hall_of_fame: true,
      jackpot_ticker: true,
      livespins: true,
      mixpanel: true,
      ms_clarity: true,
      pending_transactions_screen: true,
      quick_deposit: true,
      replace_content_variables: true,
      seo_pages: true,
      show_login_tnc: true,
      slide_in_panel: true,
      thrill_tech: true,
      tournaments: true,
      vertical_ticker: true,
    },
    logger_config: { log_exceptions: {} },
    ...switches,
  }),
  'currency-details-global': () => ({
    currencydetails: Object.entries(currencies).map(([currency, symbol]) => ({ currency, symbol })),
  }),
  'mobile-app-routes': () => mobileAppRoutes,
  'app-config-global': () => ({
    currency: { separators: { decimalSeparator: '.', thousandSeparator: ',' } },
  }),
  'chat-config-global': () => ({ isIntercomOperational: true }),
};

/** By the file's stem; every market gets the same one unless it is listed under its locale. */
export const marketConfigs: Record<string, Config> = {
  'mobile-app-config': () => ({}),
  'welcome-page': () => ({ welcome_banner_slug: 'welcome-banner' }),
  'app-config': () => ({}),
};
