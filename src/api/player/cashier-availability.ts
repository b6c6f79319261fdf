import { OCR_CHECK_TAGS } from '#/constants/bonuses';
import type { AppConfig } from '#/core/remote-config/app-config';

/** The player's tags at the back office; none are known until they are loaded. */
type UserTags = readonly string[] | undefined;
type TagRule = AppConfig['cashier_disabled_by_tags'];

const holdsAny = (userTags: UserTags, tags: readonly string[] = []) =>
  tags.some((tag) => userTags?.includes(tag));

const isBlockedBy = (rule: TagRule, userTags: UserTags) =>
  rule?.enabled === true && holdsAny(userTags, rule.tags);

/** Unlike the tag rules, a required credit check keeps the cashier closed until the tags are known. */
const isCreditCheckOpen = (creditCheckTags: readonly string[], userTags: UserTags) =>
  !holdsAny(userTags, creditCheckTags) ||
  (holdsAny(userTags, [OCR_CHECK_TAGS.ONTARIO_CREDIT_FAIL]) &&
    !holdsAny(userTags, [OCR_CHECK_TAGS.ONTARIO_CHECK_PASS]));

export interface CashierRules {
  cashierRule: TagRule;
  depositRule: TagRule;
  isCreditCheckRequired: boolean;
  creditCheckTags: readonly string[];
}

export const checkCashierAvailability = (rules: CashierRules, userTags: UserTags) => ({
  isCashierDisabled:
    (rules.isCreditCheckRequired && isCreditCheckOpen(rules.creditCheckTags, userTags)) ||
    isBlockedBy(rules.cashierRule, userTags),
  isDepositDisabled: isBlockedBy(rules.depositRule, userTags),
});
