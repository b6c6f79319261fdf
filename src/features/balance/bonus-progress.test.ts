import { getBonusesProgress } from './bonus-progress';

const bonus = (bonusCategory: string, currentWagerAmount: number, priority = 0, wagerAmount = 10_000) => ({
  bonusCategory,
  currentWagerAmount,
  priority,
  wagerAmount,
  offeredRRP: 2000,
  distanceToRelease: 5000,
  expiredDate: 0,
});
const release = (progress: number, priority?: number) => bonus('RELEASE_RESTRICT', progress, priority);
const shownRelease = (...bonuses: ReturnType<typeof bonus>[]) =>
  getBonusesProgress(bonuses).releaseRestricted?.totalWagerProgressAmount;

test('restricted cash is one sum; of the bonuses to release, the one being wagered is shown', () => {
  const cashout = [bonus('CASHOUT_RESTRICT', 2500), bonus('CASHOUT_RESTRICT', 0, 0, 5000), bonus('OTHER', 1)];
  expect(getBonusesProgress(cashout)).toEqual({
    cashoutRestricted: {
      totalWagerAmount: 150,
      totalWagerProgressAmount: 25,
      totalWagerProgressPercentage: 16.67,
    },
  });
  expect(shownRelease(release(500), release(0, 9))).toBe(5);
  expect(shownRelease(release(500), release(100))).toBe(1);
  expect(shownRelease(release(0, 1))).toBe(0);
  expect(shownRelease(release(0, 0))).toBeUndefined();
});
