import { CURRENCY_OPTIONS } from '#/constants/formats';
import type { WithdrawalFee } from '#/constants/payments';
import { selectStaticCurrencySeparators } from '#/core/remote-config/selectors';
import { getState } from '#/core/store/store';
import { stripNonNumeric } from '#/core/utils/strings';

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

  const style = {
    ...CURRENCY_OPTIONS,
    unit: unit ?? '',
    stripInsignificantZeros: false,
    ...getSeparators(),
    ...options,
  };

  const digits = roundToText(Math.abs(amount), style.precision);
  const [whole = '', decimals = ''] = digits.split('.');
  const fraction = style.stripInsignificantZeros ? decimals.replace(/0+$/, '') : decimals;
  const number = groupDigits(whole, style.delimiter) + (fraction && style.separator + fraction);
  const text = style.format.replace(/%[un]/g, (part) => (part === '%u' ? style.unit : number));
  return amount < 0 && Number(digits) > 0 ? `-${text}` : text;
}

/** As short as the amount allows: "€12.5", "€40". */
export const formatMoney = (amount: unknown, unit: string) =>
  formatCurrency(amount, unit, { stripInsignificantZeros: true });

export const formatFee = ({ type, amount }: WithdrawalFee, unit: string, sign = '') =>
  type === 'percent' ? `${amount}%` : `${sign}${formatMoney(amount, unit)}`;

function getSeparators() {
  const separators = selectStaticCurrencySeparators(getState());
  return {
    separator: separators?.decimalSeparator ?? '.',
    delimiter: separators?.thousandSeparator ?? ',',
  };
}

const groupDigits = (digits: string, delimiter: string) =>
  digits.replace(/\B(?=(\d{3})+$)/g, () => delimiter);

/** Digits as an amount, exact at any length; an empty text stays empty. */
export const formatWholeAmount = (digits: string, unit: string): string =>
  digits && unit + groupDigits(digits, getSeparators().delimiter);

/** The digits of an amount that the player edits as `formatWholeAmount` shows it; cents are dropped. */
export function readWholeAmount(text: string, unit: string): string {
  const [whole = ''] = text.replace(unit, '').split(getSeparators().separator);
  return stripNonNumeric(whole);
}

/** Halves go up as they are written, so that 1.005 is not taken for the slightly smaller number stored for it. */
function roundToText(amount: number, precision: number): string {
  const factor = 10 ** precision;
  return (Math.round(Number((amount * factor).toPrecision(15))) / factor).toFixed(precision);
}
