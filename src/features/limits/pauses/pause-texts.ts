import type { GamblingPause } from '#/constants/limits';
import { getPluralOrSingularUnitLabel, translate, translateServed } from '#/core/translation/i18n';

/** Ends with the account, not with a day. */
export const LIFETIME = 'lifetime';

export const getPeriodText = (value: number, unit: string) =>
  unit === LIFETIME ? translate('generic.lifetime') : getPluralOrSingularUnitLabel({ unit, value });

export const explainPauseType = (type: GamblingPause) => ({
  title: translate(`labels.${type}`),
  description: translateServed(`limitTypeSelect.${type}`),
});
