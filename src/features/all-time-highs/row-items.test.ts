import { toRowItems } from './row-items';

test.each([
  [3, undefined, 3, true],
  [10, undefined, 10, false],
  [12, 5, 5, false],
  [1, 1, 1, false],
  [0, undefined, 0, true],
  [4, 0, 4, true],
])('%s wins and room for %s: %s cards, with an invitation: %s', (count, maxItems, cards, isInvited) => {
  const items = toRowItems(Array(count).fill({ gameId: 'm-book-one' }), maxItems);
  expect(items.filter(({ high }) => high)).toHaveLength(cards);
  expect(items.at(-1)?.high === undefined).toBe(isInvited);
});
