import type { Legislation } from './legislations';
import { CURRENCY_POSITION, type CurrencyPosition } from './navigation';
import { lookup, mirror } from './table';

export const COUNTRY_CODES = mirror('en', 'ca', 'in', 'nz', 'no', 'fi', 'za', 'ee', 'th');
export type CountryCode = keyof typeof COUNTRY_CODES;

/** The back office's locales. */
export const PS_LOCALE_CODES = mirror('en_EN', 'en_CA', 'fr_CA', 'en_IN', 'no_NO', 'fi_FI', 'et_EE', 'en_NZ');
export type PsLocaleCode = keyof typeof PS_LOCALE_CODES;

/** The platform layer's locales, by market key written with "_". */
export const MIDDLEWARE_LOCALIZATION_MAP = {
  en: 'en_ROW',
  ca: 'en_CA',
  fr_ca: 'fr_CA',
  in: 'en_IN',
  no: 'no_NO',
  fi: 'fi_FI',
  ee: 'et_EE',
  nz: 'en_NZ',
} as const;
export type MiddlewareLocale = (typeof MIDDLEWARE_LOCALIZATION_MAP)[keyof typeof MIDDLEWARE_LOCALIZATION_MAP];

/** Number format of the operator cashier page. */
export interface CashierNumberFormat {
  thousandSeparator?: string;
  decimalSeparator?: string;
  currencySymbolPosition: CurrencyPosition;
}

export interface LocalisationParams {
  alpha2Code: AppLanguage;
  locale: string;
  psCode: string;
  freshDeskTags: string;
  chatSiteId: string;
  psLocale: PsLocaleCode;
  middlewareLocale: MiddlewareLocale;
  legislation?: Legislation;
  regilyCode?: string;
  ostrixCashier: CashierNumberFormat;
}

export type AppLanguage = 'en' | 'ca' | 'fr-ca' | 'in' | 'no' | 'fi' | 'ee' | 'nz';

const PREFIX: CashierNumberFormat = { currencySymbolPosition: CURRENCY_POSITION.PREFIX };
const SUFFIX: CashierNumberFormat = { currencySymbolPosition: CURRENCY_POSITION.SUFFIX };
const SEPARATED: CashierNumberFormat = { thousandSeparator: ',', decimalSeparator: '.', ...PREFIX };

function market(
  alpha2Code: AppLanguage,
  codes: Omit<LocalisationParams, 'alpha2Code' | 'chatSiteId' | 'freshDeskTags'>,
): LocalisationParams {
  const chatSiteId = `orvanel_${alpha2Code}`;
  return { alpha2Code, chatSiteId, freshDeskTags: chatSiteId, ...codes };
}

/** What each party calls a market. */
export const LANGUAGES_CODES: Readonly<Record<AppLanguage, LocalisationParams>> = {
  en: market('en', {
    locale: 'en-GB',
    psCode: 'en',
    psLocale: 'en_EN',
    middlewareLocale: 'en_ROW',
    regilyCode: 'en',
    ostrixCashier: PREFIX,
  }),
  ca: market('ca', {
    locale: 'en-CA',
    psCode: 'ca',
    psLocale: 'en_CA',
    middlewareLocale: 'en_CA',
    legislation: 'kahnawake',
    regilyCode: 'en',
    ostrixCashier: SEPARATED,
  }),
  'fr-ca': market('fr-ca', {
    locale: 'fr-FR',
    psCode: 'fr',
    psLocale: 'fr_CA',
    middlewareLocale: 'fr_CA',
    legislation: 'kahnawake',
    regilyCode: 'fr',
    ostrixCashier: SEPARATED,
  }),
  in: market('in', {
    locale: 'en-IN',
    psCode: 'in',
    psLocale: 'en_IN',
    middlewareLocale: 'en_IN',
    ostrixCashier: SEPARATED,
  }),
  no: market('no', {
    locale: 'no-NO',
    psCode: 'no',
    psLocale: 'no_NO',
    middlewareLocale: 'no_NO',
    regilyCode: 'no',
    ostrixCashier: SUFFIX,
  }),
  fi: market('fi', {
    locale: 'fi-FI',
    psCode: 'fi',
    psLocale: 'fi_FI',
    middlewareLocale: 'fi_FI',
    legislation: 'finland',
    ostrixCashier: PREFIX,
  }),
  ee: market('ee', {
    locale: 'et-EE',
    psCode: 'ee',
    psLocale: 'et_EE',
    middlewareLocale: 'et_EE',
    legislation: 'estonia',
    ostrixCashier: PREFIX,
  }),
  nz: market('nz', {
    locale: 'en-NZ',
    psCode: 'nz',
    psLocale: 'en_NZ',
    middlewareLocale: 'en_NZ',
    regilyCode: 'en',
    ostrixCashier: PREFIX,
  }),
};

export const DEFAULT_APP_LANGUAGE = 'en' satisfies AppLanguage;

export const REGION_CODES = { ca: { QUEBEC: 'qc' } } as const;

/** Regions whose language differs from their country's. */
export const COUNTRY_REGION_LANGUAGE_MAP = { ca: { qc: 'fr-ca' } } as const;

/** The markets between which a player of a country may switch; other countries have no choice. */
export const LANGUAGE_CHANGE_MAP: Readonly<Partial<Record<string, readonly LocalisationParams[]>>> = {
  ca: [LANGUAGES_CODES.ca, LANGUAGES_CODES['fr-ca']],
};

/** Language and region of a market, as its static files are named: "fr-ca" gives ["fr", "CA"]. */
export function extractLocale(market: string): [language: string, region: string] {
  const { middlewareLocale } = lookup(LANGUAGES_CODES, market) ?? LANGUAGES_CODES[DEFAULT_APP_LANGUAGE];
  const [language = '', region = ''] = middlewareLocale.split('_');
  return [language, region];
}

/** The code of a region given by name; a region without one (or given by its code) comes back as it is. */
export function getRegionCode(region: string, country: string): string {
  return lookup(lookup(REGION_CODES, country), region.toUpperCase())?.toLowerCase() ?? region;
}
