import { useEffect, useState } from 'react';
import { selectAppLang, selectLocalisationParams } from '#/core/localisation/selectors';
import { selectIsConfigReady } from '#/core/remote-config/selectors';
import { useGetTranslationsQuery } from '#/core/requests/static-files';
import { useAppSelector } from '#/core/store/hooks';
import { Toast } from '#/core/toast';
import { setPageLanguage } from '#/platform/accessibility';
import { i18n } from './i18n';

/** Loads and installs the texts of the app language; true once they can be shown. */
export function useTranslations(): boolean {
  const language = useAppSelector(selectAppLang);
  const isConfigReady = useAppSelector(selectIsConfigReady);
  const { middlewareLocale, locale } = useAppSelector(selectLocalisationParams);
  const {
    currentData: texts,
    isFetching,
    isError,
  } = useGetTranslationsQuery({ locale: middlewareLocale }, { skip: !isConfigReady });
  const [installed, setInstalled] = useState<string>();

  useEffect(() => {
    if (isFetching || !texts || !language || language === 'unknown') return;
    i18n.install(language, texts);
    setPageLanguage(locale);
    const timer = setTimeout(() => setInstalled(language));
    return () => clearTimeout(timer);
  }, [isFetching, texts, language, locale]);

  useEffect(() => {
    // The text is fixed: the translations are what failed.
    if (isError) Toast.error({ message: 'Translation loading error' });
  }, [isError]);

  return Boolean(texts) && !isFetching && installed === language;
}
