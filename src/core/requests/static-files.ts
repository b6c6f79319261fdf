import { extractLocale } from '#/constants/markets';
import type { MobileAppConfig } from '#/core/app-slice/types';
import type { AppConfig } from '#/core/remote-config/app-config';
import type {
  BalanceConfig,
  CurrencyDetails,
  FooterConfig,
  MobileAppRoutes,
  RaffleConfig,
  StaticContentElement,
  StaticPage,
  TranslationTable,
  WelcomePageConfig,
} from '#/core/static-config/types';
import { s3Api } from './caches';
import { promotionFilePath, withoutForeignBanners } from './promotion-page';

interface ByLanguage {
  lang: string;
}

/** "/configs/app-config" becomes "/configs/app-config_fr_CA.json" for "fr-ca". */
export const localisedFile = (stem: string, lang: string) => `${stem}_${extractLocale(lang).join('_')}.json`;

const firstElement = ([element]: StaticContentElement[]) => element;

/** The static files that core services read; those of single features are added by the request layer. */
export const staticFilesApi = s3Api.injectEndpoints({
  endpoints: (build) => ({
    getMobileAppGlobalConfig: build.query<MobileAppConfig, void>({
      query: () => ({ url: '/configs/mobile-app-global-config.json' }),
    }),
    getMobileAppLocalConfig: build.query<MobileAppConfig, ByLanguage>({
      query: ({ lang }) => ({ url: localisedFile('/configs/mobile-app-config', lang) }),
    }),
    getAppConfigGlobal: build.query<AppConfig, void>({
      query: () => ({ url: '/configs/app-config-global.json' }),
    }),
    getAvailableCurrencies: build.query<CurrencyDetails, void>({
      query: () => ({ url: '/configs/currency-details-global.json' }),
    }),
    getMobileAppRoutes: build.query<MobileAppRoutes, void>({
      query: () => ({ url: '/configs/mobile-app-routes.json' }),
    }),
    getTranslations: build.query<TranslationTable, { locale: string }>({
      query: ({ locale }) => ({ url: `/translations/${locale}.json` }),
      keepUnusedDataFor: 0,
    }),
    getWelcomePageConfig: build.query<WelcomePageConfig, ByLanguage>({
      query: ({ lang }) => ({ url: localisedFile('/configs/welcome-page', lang) }),
    }),
    getFooterConfig: build.query<FooterConfig, ByLanguage>({
      query: ({ lang }) => ({ url: localisedFile('/configs/footer-config', lang) }),
    }),
    getRaffleConfig: build.query<RaffleConfig, ByLanguage>({
      query: ({ lang }) => ({ url: localisedFile('/configs/raffle-config', lang) }),
    }),
    getBalanceConfig: build.query<BalanceConfig['low_balance_notification'], ByLanguage>({
      query: ({ lang }) => ({ url: localisedFile('/configs/balance-config', lang) }),
      transformResponse: (file: BalanceConfig) => file.low_balance_notification,
    }),
    getPrivacyPolicy: build.query<StaticContentElement | undefined, ByLanguage>({
      query: ({ lang }) => ({ url: localisedFile('/pages/privacy-policy', lang) }),
      transformResponse: firstElement,
    }),
    getBonusPolicy: build.query<StaticContentElement | undefined, ByLanguage>({
      query: ({ lang }) => ({ url: localisedFile('/pages/bonus-policy', lang) }),
      transformResponse: firstElement,
    }),
    getResponsibleGambling: build.query<StaticContentElement | undefined, ByLanguage>({
      query: ({ lang }) => ({ url: localisedFile('/pages/responsible-gambling', lang) }),
      transformResponse: firstElement,
    }),
    getPromotion: build.query<StaticContentElement | null, { publishPath: string; isLoggedIn: boolean }>({
      queryFn: async ({ publishPath, isLoggedIn }, _api, _options, request) => {
        const url = promotionFilePath(publishPath);
        if (!url) return { error: { status: 0, data: 'Not a path of the static files' } };
        const answer = await request({ url, showToastOnNetworkError: false });
        if (answer.error) return { error: answer.error };
        const [page] = answer.data as StaticPage[];
        return { data: page?.ROOT ? withoutForeignBanners(page.ROOT, isLoggedIn) : null };
      },
    }),
    getSeoPage: build.query<StaticContentElement | undefined, ByLanguage & { page: string }>({
      query: ({ page, lang }) => ({ url: localisedFile(`/seo/${encodeURIComponent(page)}`, lang) }),
      transformResponse: ([page]: StaticPage[]) => page?.ROOT,
    }),
  }),
});

export const {
  useGetAvailableCurrenciesQuery,
  useGetBalanceConfigQuery,
  useGetBonusPolicyQuery,
  useGetFooterConfigQuery,
  useGetMobileAppGlobalConfigQuery,
  useGetMobileAppLocalConfigQuery,
  useGetMobileAppRoutesQuery,
  useGetAppConfigGlobalQuery,
  useGetPrivacyPolicyQuery,
  useGetPromotionQuery,
  useGetRaffleConfigQuery,
  useGetResponsibleGamblingQuery,
  useGetSeoPageQuery,
  useGetTranslationsQuery,
  useGetWelcomePageConfigQuery,
} = staticFilesApi;
