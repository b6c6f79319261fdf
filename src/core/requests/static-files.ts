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
  type StaticContentElement,
  staticElements,
  staticPages,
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
      globalFile('/configs/mobile-app-global-config.json', mobileAppConfigFile),
    ),
    getMobileAppLocalConfig: build.query(marketFile('/configs/mobile-app-config', mobileAppConfigFile)),
    getAppConfigGlobal: build.query(globalFile('/configs/app-config-global.json', layer(appConfig))),
    getAvailableCurrencies: build.query(globalFile('/configs/currency-details-global.json', currencyDetails)),
    getMobileAppRoutes: build.query(globalFile('/configs/mobile-app-routes.json', mobileAppRoutes)),
    getTranslations: build.query<TranslationTable, { locale: string }>({
      query: ({ locale }) => ({ url: `/translations/${locale}.json` }),
      transformResponse: served(translationTable),
      keepUnusedDataFor: 0,
    }),
    getWelcomePageConfig: build.query(marketFile('/configs/welcome-page', welcomePageConfig)),
    getFooterConfig: build.query(marketFile('/configs/footer-config', footerConfig)),
    getRaffleConfig: build.query(marketFile('/configs/raffle-config', raffleConfig)),
    getBalanceConfig: build.query(
      marketFile('/configs/balance-config', balanceConfig, (file) => file.low_balance_notification),
    ),
    getPrivacyPolicy: build.query(marketFile('/pages/privacy-policy', staticElements, first)),
    getBonusPolicy: build.query(marketFile('/pages/bonus-policy', staticElements, first)),
    getResponsibleGambling: build.query(marketFile('/pages/responsible-gambling', staticElements, first)),
    getPromotion: build.query<StaticContentElement | null, { publishPath: string; isLoggedIn: boolean }>({
      queryFn: async ({ publishPath, isLoggedIn }, _api, _options, request) => {
        const url = promotionFilePath(publishPath);
        if (!url) return { error: { status: 0, data: 'Not a path of the static files' } };
        const answer = await request({ url, showToastOnNetworkError: false });
        if (answer.error) return { error: answer.error };
        const [page] = served(staticPages)(answer.data, answer.meta);
        return { data: page ? withoutForeignBanners(page.ROOT, isLoggedIn) : null };
      },
    }),
    getSeoPage: build.query<StaticContentElement | undefined, ByLanguage & { page: string }>({
      query: ({ page, lang }) => ({ url: localisedFile(`/seo/${encodeURIComponent(page)}`, lang) }),
      transformResponse: (answer: unknown, meta) => served(staticPages)(answer, meta)[0]?.ROOT,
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
