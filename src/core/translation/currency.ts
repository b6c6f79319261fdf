import { CURRENCY_OPTIONS } from '#/constants/formats';
import { selectStaticCurrencySeparators } from '#/core/remote-config/selectors';
import { getState } from '#/core/store/store';

export interface CurrencyOptions {
  /** "%u" is the currency, "%n" the number. */
  format?: string;
  unit?: string;
  precision?: number;
  separator?: string;
  delimiter?: string;
  stripInsignificantZeros?: boolean;
}

/** Amounts as the player reads them; what is no number gives no text. */
export function formatCurrency(value: unknown, unit?: string, options?: CurrencyOptions): string {
  const amount = typeof value === 'string' && value.trim() ? Number(value) : value;
  if (typeof amount !== 'number' || !Number.isFinite(amount)) return '';

  const separators = selectStaticCurrencySeparators(getState());
  const style = {
    ...CURRENCY_OPTIONS,
    unit: unit ?? '',
    stripInsignificantZeros: false,
    separator: separators?.decimalSeparator ?? '.',
    delimiter: separators?.thousandSeparator ?? ',',
    ...options,
  };

  const digits = roundToText(Math.abs(amount), style.precision);
  const [whole = '', decimals = ''] = digits.split('.');
  const fraction = style.stripInsignificantZeros ? decimals.replace(/0+$/, '') : decimals;
  const number =
    whole.replace(/\B(?=(\d{3})+$)/g, () => style.delimiter) + (fraction && style.separator + fraction);
  const text = style.format.replace(/%[un]/g, (part) => (part === '%u' ? style.unit : number));
  return amount < 0 && Number(digits) > 0 ? `-${text}` : text;
}

/** Halves go up as they are written, so that 1.005 is not taken for the slightly smaller number stored for it. */
function roundToText(amount: number, precision: number): string {
  const factor = 10 ** precision;
  return (Math.round(Number((amount * factor).toPrecision(15))) / factor).toFixed(precision);
}
