import {
  LEGISLATION_BY_IP_RULES,
  LEGISLATIONS,
  LEGISLATIONS_COUNTRY_CONFIG,
  type Legislation,
} from './legislations';
import type { AppLanguage } from './markets';
import { lookup } from './table';

export interface LegislationConfig {
  toLang?: AppLanguage;
  legislation?: Legislation;
}

/** The legislation and app language of a country (lower-case code) and region; empty when none claims them. */
export function getLegislationConfig(country?: string, region?: string): LegislationConfig {
  for (const legislation of Object.values(LEGISLATIONS)) {
    const entry = lookup(LEGISLATIONS_COUNTRY_CONFIG[legislation], country);
    const toLang = lookup(entry?.regions, region)?.toLang ?? entry?.toLang;
    if (toLang) return { toLang, legislation };
  }
  return {};
}

/** Whether the legislation of the player's IP address forbids an action to a player of this jurisdiction. */
export function checkActionBlockByLegislation(legislation: string, jurisdiction: string): boolean {
  return lookup(LEGISLATION_BY_IP_RULES, legislation)?.rule(jurisdiction) ?? false;
}
