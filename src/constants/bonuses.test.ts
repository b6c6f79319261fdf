import { getBonusStatusKey } from './bonuses';

test.each([
  ['DROPPED', undefined, 'bonus.statusDropped'],
  ['BONUS_ISSUED_OFFER', 'LOST_AMOUNT', 'bonus.statusCompletedLost'],
  ['BONUS_ISSUED_OFFER', undefined, 'bonus.statusInactive'],
  ['BONUS_ISSUED_OFFER', 'CANCELLED', 'bonus.statusInactive'],
  ['FORFEITURE', undefined, 'bonus.statusInactive'],
])('a bonus %s for the reason %s shows %s', (status, reason, key) => {
  expect(getBonusStatusKey(status, reason)).toBe(key);
});
