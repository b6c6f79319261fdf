/** Patterns of the date library. */
export const APP_DATE_FORMAT = 'dd/MM/yyyy';
export const APP_DATE_TIME_FORMAT = 'dd/MM/yyyy HH:mm';
export const APP_DATE_MONTH_FORMAT = 'd MMMM';
export const APP_SHORT_WEEKDAY_DATE_FORMAT = 'EEE d';
/** How configuration files and translation texts write a time. */
export const DEFAULT_DATE_TIME_FORMAT = 'yyyy-MM-dd HH:mm';

/** "%u" is the currency, "%n" the number. */
export const CURRENCY_OPTIONS = { format: '%u%n', unit: '€', precision: 2 } as const;
