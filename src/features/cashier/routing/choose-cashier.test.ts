import { Bonus } from '#/api/platform-layer/bonus';
import { type CashierRequest, type CashierSituation, chooseCashier } from './choose-cashier';

const bonus = Bonus({ id: '1', bonusId: '2' });
const open: CashierSituation = {
  isAvailabilityKnown: true,
  isCashierDisabled: false,
  isDepositDisabled: false,
  isBriteAuthFlow: false,
  depositBonuses: [bonus],
};
const offer = { offerBonusSelectionModal: true, bonus };

test.each<[string, CashierRequest, Partial<CashierSituation>, string | undefined]>([
  ['waits for the availability', offer, { isAvailabilityKnown: false, isCashierDisabled: true }, undefined],
  [
    'a closed cashier comes first',
    offer,
    { isCashierDisabled: true, isBriteAuthFlow: true },
    'CashierUnavailableModal',
  ],
  [
    'so do closed deposits',
    {},
    { isDepositDisabled: true, isBriteAuthFlow: true },
    'CashierUnavailableModal',
  ],
  [
    'which leave withdrawals open',
    { method: 'withdrawal' },
    { isDepositDisabled: true },
    'OstrixCashierModal',
  ],
  ['then the bank', offer, { isBriteAuthFlow: true, depositBonuses: undefined }, 'BriteCashierModal'],
  ['waits for the bonuses only when they are offered', offer, { depositBonuses: undefined }, undefined],
  [
    'needs no bonuses for a withdrawal',
    { method: 'withdrawal' },
    { depositBonuses: undefined },
    'OstrixCashierModal',
  ],
  ['offers the bonuses', offer, {}, 'BonusSelectionModal'],
  ['there are none to offer', offer, { depositBonuses: [] }, 'OstrixCashierModal'],
])('%s', (_, request, situation, expected) => {
  const target = chooseCashier(request, { ...open, ...situation });
  const inner = (target?.params as { screen?: string } | undefined)?.screen;
  expect(inner ?? target?.screen).toBe(expected);
});
