import { getCashbackAmount, getCashbackDeadline } from './cashback';
import { getRewardItems, getRewardKey } from './reward-items';

const offer = { id: '1', bonusId: '1', campaignId: '1' };

test('cashbacks on offer come before everything else, and equal ids stay apart', () => {
  const items = getRewardItems({
    cashbacks: [
      { ...offer, status: 'ACTIVE', optInRequired: true },
      { ...offer, id: '2', status: 'ACTIVE' },
      { ...offer, id: '3', isClaimableOfferValid: true },
      { ...offer, id: '4', isClaimableOfferValid: true, status: 'PAID' },
    ],
    splashGames: [{ id: '1', name: 'Quiz' }],
  });
  expect(items.map(getRewardKey)).toEqual(['cashback 1', 'splash-game 1']);
});

test.each([
  [100, 250, 100],
  [0, 250, 250],
  [undefined, undefined, 0],
])('of a cashback capped at %p, %p earned show as %p', (max, eligibleAward, shown) => {
  expect(getCashbackAmount({ ...offer, progress: { eligibleAward } }, max)).toBe(shown);
});

test.each([
  ['2026-07-01T12:00:00Z', new Date(2026, 6, 1, 12).getTime()],
  ['2026-07-01T12:00:00', new Date(2026, 6, 1, 12).getTime()],
  ['2026-07-01T14:00:00+02:00', new Date(2026, 6, 1, 12).getTime()],
  ['2026-07-01', new Date(2026, 6, 1).getTime()],
  ['soon', undefined],
])('a cashback until %s ends at that clock time where the player is', (text, deadline) => {
  expect(getCashbackDeadline(text)).toBe(deadline);
});
