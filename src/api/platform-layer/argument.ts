import { selectIsLoggedIn } from '#/core/auth/selectors';
import { selectAppLang, selectLegislation } from '#/core/localisation/selectors';
import { selectIsConfigReady } from '#/core/remote-config/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { getState } from '#/core/store/store';
import type { Locale } from './locale';

/**
 * The record under which answers of the current market are cached: whoever patches an entry uses the same one.
 * The hooks send nothing while the legislation is unknown.
 */
export function useLocale(): Locale {
  const lang = useAppSelector(selectAppLang);
  const license = useAppSelector(selectLegislation) ?? '';
  return { lang, license };
}

/** The same outside of a component. */
export const currentLocale = (): Locale => ({
  lang: selectAppLang(getState()),
  license: selectLegislation(getState()) ?? '',
});

export const useIsConfigReady = () => useAppSelector(selectIsConfigReady);
export const useIsLoggedIn = () => useAppSelector(selectIsLoggedIn);

/** In seconds: an older answer is fetched again when a screen opens. */
export const olderThan = (seconds: number) => ({ refetchOnMountOrArgChange: seconds });
export const onEveryMount = { refetchOnMountOrArgChange: true };
