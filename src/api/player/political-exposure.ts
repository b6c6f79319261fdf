import type { ProfileChanges } from '#/api/back-office/profile';
import { USER_TAGS } from '#/constants/bonuses';
import { selectFeatureFlags } from '#/core/app-slice/selectors';
import { getState } from '#/core/store/store';

interface Consequences {
  tags: string[];
  changes?: Pick<ProfileChanges, 'pepAndSanctionDetails'>;
  endsLogin: boolean;
}

/**
 * What follows from a player's word on whether they are politically exposed. Where a yes counts as a full match, the
 * profile keeps the answer and the player may not stay; elsewhere somebody looks into it.
 */
export function getPepConsequences(isExposed: boolean): Consequences {
  const isFullMatch = Boolean(selectFeatureFlags(getState())?.temp_pep_full_match);
  const tag = isFullMatch ? USER_TAGS.PEP_FULL_MATCH : USER_TAGS.PEP_REVIEW;
  return {
    tags: isExposed ? [tag] : [],
    changes: isFullMatch
      ? { pepAndSanctionDetails: { flag: isExposed, category: 'PEP', program: null } }
      : undefined,
    endsLogin: isExposed && isFullMatch,
  };
}
