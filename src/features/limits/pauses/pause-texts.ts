import type { GamblingPause } from '#/constants/limits';
import { translate, translateServed } from '#/core/translation/i18n';
import { getCountText } from '../model/limit-amounts';

/** Ends with the account, not with a day. */
export const LIFETIME = 'lifetime';

export const getPeriodText = (value: number, unit: string) =>
  unit === LIFETIME ? translate('generic.lifetime') : getCountText(unit, value);

export const explainPauseType = (type: GamblingPause) => ({
  title: translate(`labels.${type}`),
  description: translateServed(`limitTypeSelect.${type}`),
});
