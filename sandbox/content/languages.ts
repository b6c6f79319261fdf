import { currencies, writeMoney } from './money';
import fi from './phrases/fi.json';
import fr from './phrases/fr.json';

/** The query fields by which a phone asks for the content of its market. */
export interface Market {
  iso2?: string;
  market?: string;
}

export type Language = 'en' | 'fi' | 'fr';

export const languageOf = ({ iso2 }: Market): Language => (iso2 === 'fi' || iso2 === 'fr' ? iso2 : 'en');

/** Of a locale such as "fi_FI". */
export function marketOf(locale = ''): Market {
  const [iso2, market] = locale.split('_');
  return { iso2, market };
}

/** What a euro is worth where it is not about one. */
const perEuro: Record<string, number> = { INR: 100, NOK: 10 };

/** Puts the amounts of a text, as in "{50}", into the market's money. */
export function inMoneyOf({ market = 'ROW' }: Market, text: string): string {
  const { currency } = currencies[market.toLowerCase()] ?? { currency: 'EUR' };
  return text.replace(/\{([\d.]+)\}/g, (_, amount) =>
    writeMoney(Number(amount) * (perEuro[currency] ?? 1), currency),
  );
}

const phrases: Partial<Record<Language, Record<string, string>>> = { fi, fr };

/** What is written in English, however deep, in the market's words and money. Tags within a text stay. */
export function inWordsOf<Content>(market: Market, content: Content): Content {
  const translated = phrases[languageOf(market)];
  const write = (text: string) =>
    inMoneyOf(
      market,
      text.replace(/[^<>]+(?=<|$)/g, (words) => translated?.[words] ?? words),
    );
  return JSON.parse(JSON.stringify(content), (_, value) =>
    typeof value === 'string' ? write(value) : value,
  );
}

/** A whole page in a player's language. Its words stand between tags, and in its script between quotes. */
export function translatePage(locale: string | undefined, page: string): string {
  const language = languageOf(marketOf(locale));
  const translated = phrases[language];
  return page
    .replace('<html lang="en">', `<html lang="${language}">`)
    .replace(/(?<=[>'"])[^<>'"\n]+(?=[<'"])/g, (words) => translated?.[words]?.replaceAll("'", '’') ?? words);
}
