import { getOptInTitle, getPrizeRanks, getRankedParticipants } from './rules';

test.each([
  [false, false, 'tournaments.register'],
  [false, true, 'tournaments.spotReserved'],
  [true, false, 'tournaments.join'],
  [true, true, undefined],
])('started %s, joined %s: %s', (isStarted, hasOptedIn, title) => {
  expect(getOptInTitle(isStarted, hasOptedIn)).toBe(title);
});

test('the board ends where the prizes end', () => {
  const participants = Array.from({ length: 30 }, (_, index) => ({
    externalUserId: `player ${index}`,
    position: index + 1,
  }));
  const entry = { a: { prize: { templateValues: { manual: '€5' } } } };
  const prizeList = { id: '1', positions: { 12: entry, 2: entry, 3: {} } };
  expect(getRankedParticipants(participants, prizeList)).toHaveLength(12);
  expect(getRankedParticipants(participants, undefined)).toHaveLength(10);
  expect(getPrizeRanks(prizeList)).toEqual([2, 12]);
});
