import type { AppLanguage, CountryCode } from './markets';
import type { ValueOf } from './table';

/** Licence ids, in the order in which a country's legislation is looked for. */
export const LEGISLATIONS = {
  CURACAO: 'curacao',
  ONTARIO: 'ontario',
  ESTONIA: 'estonia',
  FINLAND: 'finland',
  KAHNAWAKE: 'kahnawake',
  ANJOUAN: 'anjouan',
} as const;
export type Legislation = ValueOf<typeof LEGISLATIONS>;

export interface CountryLegislation {
  regions: Readonly<Record<string, { toLang: AppLanguage }>>;
  toLang: AppLanguage;
}

export const LEGISLATIONS_COUNTRY_CONFIG: Readonly<
  Partial<Record<Legislation, Partial<Record<CountryCode, CountryLegislation>>>>
> = {
  estonia: { ee: { regions: {}, toLang: 'ee' } },
  finland: { fi: { regions: {}, toLang: 'fi' } },
  curacao: {},
  kahnawake: {},
};

export interface LegislationByIpRule {
  /** True when a player of this back-office jurisdiction is to be blocked. */
  rule: (jurisdiction: string) => boolean;
}

/** Rules by the legislation of the player's IP address; none is in force. */
export const LEGISLATION_BY_IP_RULES: Readonly<Partial<Record<Legislation, LegislationByIpRule>>> = {};
