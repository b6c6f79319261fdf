import fi from './phrases/fi.json';
import fr from './phrases/fr.json';

/** The query fields by which a phone asks for the content of its market. */
export interface Market {
  iso2?: string;
  market?: string;
}

export type Language = 'en' | 'fi' | 'fr';

export const languageOf = ({ iso2 }: Market): Language => (iso2 === 'fi' || iso2 === 'fr' ? iso2 : 'en');

const currencies: Record<string, [currency: string, perEuro: number]> = {
  CA: ['CAD', 1],
  IN: ['INR', 100],
  NZ: ['NZD', 1],
};

/** Puts the amounts of a text, as in "{50}", into the market's money. */
export function inMoneyOf({ iso2 = 'en', market = 'ROW' }: Market, text: string): string {
  const [currency, perEuro] = currencies[market] ?? ['EUR', 1];
  const locale = market === 'ROW' ? 'en-IE' : `${iso2}-${market}`;
  const format = new Intl.NumberFormat(locale, { style: 'currency', currency, maximumFractionDigits: 0 });
  return text.replace(/\{(\d+)\}/g, (_, amount) => format.format(Number(amount) * perEuro));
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
