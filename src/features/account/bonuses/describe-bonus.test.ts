import { describeActiveBonus, describePastBonus, getHistoryWindow } from './describe-bonus';

const bonus = {
  ecrBonusId: '1',
  offeredDate: 0,
  offeredRRP: 0,
  offeredCRP: 1000,
  offeredDRP: 550,
  currentCRP: 300,
  currentWRP: 200,
  currentDRP: 0,
  distanceToRelease: 2345,
  wagerAmount: 0,
  currentWagerAmount: 0,
  priority: 1,
};
const empty = { currentCRP: 0, currentWRP: 0 };
const read = ({ kind, cells }: ReturnType<typeof describeActiveBonus>) => [
  kind,
  ...cells.map(({ label, value }) => `${label} ${value}`.trim()),
];

test.each([
  [
    {},
    ['money', 'bonus.amount €15.5', 'bonus.currentAmount €5', 'bonus.wageringLeft €23.45', 'bonus.expires'],
  ],
  [
    empty,
    ['money', 'bonus.amount €15.5', 'bonus.currentAmount €0', 'bonus.wageringLeft €23.45', 'bonus.expires'],
  ],
  [
    { offeredRRP: 2000 },
    ['reload', 'bonus.cashToBeReleased €20', 'bonus.wageringLeft €23.45', 'bonus.expires'],
  ],
  [
    { isFreeSpinBonus: true, freeSpinCount: 20 },
    ['spins', 'OstrixCashier.activeBonusesList_freeSpins 20', 'bonus.expires'],
  ],
])('an active bonus with %j, in cents, reads %s', (changes, texts) => {
  expect(read(describeActiveBonus({ ...bonus, ...changes }, '€'))).toEqual(texts);
});

test('a past bonus comes in currency units', () => {
  const past = { offeredDate: 0, offeredRRP: 15.5, offeredCRP: 0, offeredDRP: 0, wagerAmount: 300 };
  const lost = { ...past, bonusState: 'BONUS_ISSUED_OFFER', statusChangeReason: 'LOST_AMOUNT' } as const;
  expect(read(describePastBonus(lost, '€'))).toEqual([
    'reload',
    'bonus.cashToBeReleased €15.5',
    'bonus.initialWagering €300',
    'bonus.status bonus.statusCompletedLost',
  ]);
});

test.each([
  ['2026-12-17T15:00', '2026-11-18T15:00'],
  ['2025-03-31T15:00', '2025-03-04T15:00'],
  ['2026-01-15T15:00', '2025-12-16T15:00'],
])('the history up to %s begins on %s', (now, start) => {
  const { startDate, endDate } = getHistoryWindow(new Date(now));
  expect([new Date(endDate * 1000), new Date(startDate * 1000)]).toEqual([new Date(now), new Date(start)]);
});
