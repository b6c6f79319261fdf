/*
 * Hooks that give components the operator's static files: currencies, policies, pages and layout
 * settings. Most of them build an argument from the app language, pass it to a generated query
 * hook and hand the result through `useThisQuestion`. Some queries wait until the remote config is
 * ready; the page queries follow the refetch rule in `PAGE` instead. The `seo_pages` flag decides
 * between two sources, since the policy hooks skip when it is on and `useSeoPage` skips unless it
 * is.
 */
import { useEffect } from 'react';
import { useFeatureFlags } from '#/core/app-slice/feature-flags';
import { selectMobileAppConfig } from '#/core/app-slice/selectors';
import { selectIsLoggedIn } from '#/core/auth/selectors';
import { selectAppLang } from '#/core/localisation/selectors';
import { selectIsConfigReady } from '#/core/remote-config/selectors';
import {
  useGetAvailableCurrenciesQuery,
  useGetBalanceConfigQuery,
  useGetBonusPolicyQuery,
  useGetFooterConfigQuery,
  useGetPrivacyPolicyQuery,
  useGetPromotionQuery,
  useGetRaffleConfigQuery,
  useGetResponsibleGamblingQuery,
  useGetSeoPageQuery,
  useGetWelcomePageConfigQuery,
} from '#/core/requests/static-files';
import { useThisQuestion } from '#/core/requests/use-this-question';
import { useAppSelector } from '#/core/store/hooks';
import { Toast } from '#/core/toast';
import { findCurrencySymbol } from './selectors';

/** Pages are edited while players read them: a copy older than 15 seconds is fetched again. */
const PAGE = { refetchOnMountOrArgChange: 15 };

const useLanguageArgument = () => ({ lang: useAppSelector(selectAppLang) });
/**
 * A skipped query sends nothing. When the config becomes ready, the selector's change renders the
 * caller again and the request starts by itself.
 */
const useSkipUntilReady = () => ({ skip: !useAppSelector(selectIsConfigReady) });

export function useAvailableCurrencies() {
  const { data, isError } = useGetAvailableCurrenciesQuery(undefined, useSkipUntilReady());
  // Runs when `isError` changes, so further renders with the same failure show no second toast.
  useEffect(() => {
    if (isError) Toast.error({ message: 'Currencies loading error' });
  }, [isError]);
  return { availableCurrencies: data?.currencydetails, isError };
}

export const useCurrencySymbolByCurrencyCode = (currencyCode: string | undefined) =>
  findCurrencySymbol(useAvailableCurrencies().availableCurrencies, currencyCode);

/**
 * Without a path the query is skipped, so the fallback argument is never requested. The login
 * state is part of the argument, so logging in or out asks a different question.
 */
export function usePromotion(publishPath: string | undefined) {
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  return useThisQuestion(
    useGetPromotionQuery({ publishPath: publishPath ?? '', isLoggedIn }, { ...PAGE, skip: !publishPath }),
  );
}

/** With the flag on, the policies come as search-engine pages in place of their own files. */
const usePolicyOptions = () => ({ ...PAGE, skip: useFeatureFlags()?.seo_pages === true });

export const usePrivacyPolicy = () =>
  useThisQuestion(useGetPrivacyPolicyQuery(useLanguageArgument(), usePolicyOptions()));
export const useBonusPolicy = () =>
  useThisQuestion(useGetBonusPolicyQuery(useLanguageArgument(), usePolicyOptions()));
export const useResponsibleGambling = () =>
  useThisQuestion(useGetResponsibleGamblingQuery(useLanguageArgument(), usePolicyOptions()));

/**
 * While the flags are still undefined this query waits, whereas the policy hooks already ask for
 * their own files, because they skip only on an exact `true`.
 */
export function useSeoPage(page: string) {
  const { lang } = useLanguageArgument();
  return useThisQuestion(
    useGetSeoPageQuery({ page, lang }, { ...PAGE, skip: !useFeatureFlags()?.seo_pages }),
  );
}

export const useFooterConfig = () =>
  useThisQuestion(useGetFooterConfigQuery(useLanguageArgument(), useSkipUntilReady()));
export const useWelcomePageConfig = () =>
  useThisQuestion(useGetWelcomePageConfigQuery(useLanguageArgument(), useSkipUntilReady()));
/**
 * This query and the next pass no options, so they start on mount without waiting for the remote
 * config.
 */
export const useRaffleConfig = () => useThisQuestion(useGetRaffleConfigQuery(useLanguageArgument()));
export const useBalanceConfig = () => useThisQuestion(useGetBalanceConfigQuery(useLanguageArgument()));

/**
 * `loaded` turns true with any config object, even an empty one.
 */
export function useMobileAppConfig() {
  const mobileAppConfig = useAppSelector(selectMobileAppConfig);
  return { mobileAppConfig, loaded: Boolean(mobileAppConfig) };
}
