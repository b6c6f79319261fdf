/** By country; the rest of the world plays in euros. */
export const currencies: Record<string, { currency: string; symbol: string }> = {
  fi: { currency: 'EUR', symbol: '€' },
  ca: { currency: 'CAD', symbol: 'C$' },
  no: { currency: 'NOK', symbol: 'kr' },
  nz: { currency: 'NZD', symbol: 'NZ$' },
  in: { currency: 'INR', symbol: '₹' },
  us: { currency: 'USD', symbol: '$' },
};

export const symbolOf = (currency: string): string =>
  Object.values(currencies).find((one) => one.currency === currency)?.symbol ?? currency;

/** As the app writes it in every language: "€5,000", "C$0.20". */
export const writeMoney = (amount: number, currency: string): string =>
  symbolOf(currency) +
  amount.toLocaleString('en', { minimumFractionDigits: Number.isInteger(amount) ? 0 : 2 });
