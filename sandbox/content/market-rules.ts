import type { LimitSetting, LimitsConfig } from '../../src/api/static-files/types';

const amounts = (isDefault = false, isZeroAllowed = false): LimitSetting => ({
  isDefault,
  isZeroAllowed,
  periods: {
    daily: { isDefault: true, options: [20, 50, 100, 200] },
    weekly: { options: [100, 250, 500, 1000] },
    monthly: { options: [250, 500, 1000, 2000] },
  },
});

/** The licence of Canada's provinces but Ontario lets players stop their deposits by a limit of zero. */
const getLimitsConfig = (isZeroAllowed = false): LimitsConfig => ({
  responsible_gambling: {
    areSettingsEnabled: true,
    arePausesEnabled: true,
    areExistingLimitsAvailable: true,
    settings: {
      deposit: amounts(true, isZeroAllowed),
      loss: amounts(),
      wager: amounts(),
      gameplay: {
        pingIntervalInMs: 30_000,
        // As they are entered: in hours, days and weeks.
        periods: {
          daily: { isDefault: true, options: [1, 2, 4, 8] },
          weekly: { options: [1, 2, 3] },
          monthly: { options: [1, 2] },
        },
      },
    },
    pauses: {
      timeout: {
        isDefault: true,
        options: [
          { value: 24, unit: 'hour', isDefault: true },
          { value: 7, unit: 'day' },
          { value: 1, unit: 'month' },
        ],
      },
      selfExclusion: {
        options: [
          { value: 6, unit: 'month', isDefault: true },
          { value: 1, unit: 'year' },
          { value: 1, unit: 'lifetime' },
        ],
      },
    },
  },
});

/** What a player of a market may choose, and who may register. */
export const marketRules = {
  'limits-config': () => getLimitsConfig(),
  'limits-config_en_CA': () => getLimitsConfig(true),
  'blacklisted-countries': () => ({ blacklist: ['US', 'GB'] }),
  // Ontario's players join under a licence of their own, on the page of the identity service.
  'blacklisted-states': () => ({ states: ['Quebec', 'Ontario'] }),
};
