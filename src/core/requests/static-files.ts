import { mobileAppConfigFile } from '#/core/app-slice/types';
import { appConfig } from '#/core/remote-config/app-config';
import { served } from '#/core/served/read-served';
import { layer } from '#/core/served/shapes';
import {
  balanceConfig,
  currencyDetails,
  footerConfig,
  mobileAppRoutes,
  raffleConfig,
  type SeoPage,
  type StaticContentElement,
  seoPages,
  staticPages,
  staticTrees,
  type TranslationTable,
  translationTable,
  welcomePageConfig,
} from '#/core/static-config/types';
import { s3Api } from './caches';
import { promotionFilePath, withoutForeignBanners } from './promotion-page';
import { type ByLanguage, globalFile, localisedFile, marketFile } from './served-files';

const first = <Element>([element]: Element[]) => element;

/** The static files that core services read; those of single features are added by the request layer. */
export const staticFilesApi = s3Api.injectEndpoints({
  endpoints: (build) => ({
    getMobileAppGlobalConfig: build.query(
      globalFile('/configs/mobile-app-global-config.json', 'long', mobileAppConfigFile),
    ),
    getMobileAppLocalConfig: build.query(
      marketFile('/configs/mobile-app-config', 'long', mobileAppConfigFile),
    ),
    getAppConfigGlobal: build.query(globalFile('/configs/app-config-global.json', 'long', layer(appConfig))),
    getAvailableCurrencies: build.query(
      globalFile('/configs/currency-details-global.json', 'long', currencyDetails),
    ),
    getMobileAppRoutes: build.query(globalFile('/configs/mobile-app-routes.json', 'long', mobileAppRoutes)),
    getTranslations: build.query<TranslationTable, { locale: string }>({
      query: ({ locale }) => ({ url: `/translations/${locale}.json`, patience: 'long' }),
      transformResponse: served(translationTable),
      keepUnusedDataFor: 0,
    }),
    getWelcomePageConfig: build.query(marketFile('/configs/welcome-page', 'long', welcomePageConfig)),
    getFooterConfig: build.query(marketFile('/configs/footer-config', 'late', footerConfig)),
    getRaffleConfig: build.query(marketFile('/configs/raffle-config', 'late', raffleConfig)),
    getBalanceConfig: build.query(
      marketFile('/configs/balance-config', 'late', balanceConfig, (file) => file.low_balance_notification),
    ),
    getPrivacyPolicy: build.query(marketFile('/pages/privacy-policy', 'long', staticTrees, first)),
    getBonusPolicy: build.query(marketFile('/pages/bonus-policy', 'long', staticTrees, first)),
    getResponsibleGambling: build.query(
      marketFile('/pages/responsible-gambling', 'long', staticTrees, first),
    ),
    getPromotion: build.query<StaticContentElement | null, { publishPath: string; isLoggedIn: boolean }>({
      queryFn: async ({ publishPath, isLoggedIn }, _api, _options, request) => {
        const url = promotionFilePath(publishPath);
        if (!url) return { error: { status: 0, data: 'Not a path of the static files' } };
        const answer = await request({ url, patience: 'long', showToastOnNetworkError: false });
        if (answer.error) return { error: answer.error };
        const [page] = served(staticPages)(answer.data, answer.meta);
        return { data: page ? withoutForeignBanners(page.ROOT, isLoggedIn) : null };
      },
    }),
    getSeoPage: build.query<SeoPage | undefined, ByLanguage & { page: string }>({
      query: ({ page, lang }) => ({
        url: localisedFile(`/seo/${encodeURIComponent(page)}`, lang),
        patience: 'long',
      }),
      transformResponse: (answer: unknown, meta) => served(seoPages)(answer, meta)[0]?.ROOT,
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
