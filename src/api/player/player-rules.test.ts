import { checkCashierAvailability } from './cashier-availability';
import { getActiveBonusProgress, getSumOfAllActiveBonusesProgress, type WageringTotals } from './wagering';

test('wagering adds up over the bonuses; the one being wagered is shown', () => {
  const wagered = { wagerAmount: 10_000, currentWagerAmount: 2_500, priority: 1 };
  const waiting = { wagerAmount: 5_000, currentWagerAmount: 0, priority: 9 };
  const nothing: WageringTotals<typeof wagered> = {
    totalWagerAmount: 0,
    totalWagerProgressAmount: 0,
    totalWagerProgressPercentage: 0,
  };
  const totals = [wagered, waiting].reduce(getSumOfAllActiveBonusesProgress, nothing);
  expect(totals).toEqual({
    totalWagerAmount: 150,
    totalWagerProgressAmount: 25,
    totalWagerProgressPercentage: 16.67,
    activeBonus: wagered,
  });
  expect(
    [{ ...waiting, priority: 2 }, waiting].reduce(getSumOfAllActiveBonusesProgress, nothing).activeBonus,
  ).toBe(waiting);
  expect(getActiveBonusProgress(wagered).totalWagerProgressPercentage).toBe(25);
});

const creditCheckTags = ['OntarioCREDITFAIL', 'OntarioKYCPASS'];
const rule = { enabled: true, tags: ['DP Block'] };

test.each([
  // cashier rule, credit check, player's tags, cashier disabled
  [rule, false, undefined, false],
  [rule, false, ['DP Block'], true],
  [{ ...rule, enabled: false }, false, ['DP Block'], false],
  [{ enabled: true, tags: [] }, false, ['DP Block'], false],
  [undefined, true, undefined, true],
  [undefined, true, ['APP'], true],
  [undefined, true, ['OntarioCREDITFAIL'], true],
  [undefined, true, ['OntarioCREDITFAIL', 'OntarioKYCPASS'], false],
  [rule, true, ['OntarioKYCPASS', 'DP Block'], true],
])(
  'cashier rule %j, credit check %s, tags %j',
  (cashierRule, isCreditCheckRequired, tags, isCashierDisabled) => {
    const rules = { cashierRule, depositRule: undefined, isCreditCheckRequired, creditCheckTags };
    expect(checkCashierAvailability(rules, tags)).toEqual({ isCashierDisabled, isDepositDisabled: false });
  },
);
