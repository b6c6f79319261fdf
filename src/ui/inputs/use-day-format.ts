import { selectLocalisationParams } from '#/core/localisation/selectors';
import { useAppSelector } from '#/core/store/hooks';

/** Day and month as the player's market writes them, such as "17 May". */
export function useDayFormat(): (day: Date) => string {
  const { middlewareLocale } = useAppSelector(selectLocalisationParams);
  const locale = toLocale(middlewareLocale);
  return (day) => day.toLocaleDateString(locale, { day: 'numeric', month: 'long' });
}

/** The rest of the world has no country of its own. */
const toLocale = (locale: string | undefined) => locale?.replace(/_ROW$/, '').replaceAll('_', '-') || 'en';
