import type { RaffleBooster } from '#/api/platform-layer/gamification-records';
import { getActiveBoosters, getTicketProgress, getWagering } from './boosters';

const booster = (fields: Partial<RaffleBooster>): RaffleBooster => ({
  period: 'DAY_RANGE',
  start: '2026-03-01T00:00:00Z',
  applyTo: 'WAGER',
  operation: 'MULTIPLY',
  value: 2,
  targetEntity: 'ALL_GAMES',
  ...fields,
});

describe('the time of a booster', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  const evening = { start: '2020-01-01T22:00:00Z', end: '2020-01-02T02:00:00Z' };
  test.each<[RaffleBooster['period'], { start?: string; end?: string }, string, boolean]>([
    ['DAY_RANGE', { end: '2026-03-05T12:00:00Z' }, '2026-03-05T12:00:00Z', true],
    ['DAY_RANGE', { end: '2026-03-05T12:00:00Z' }, '2026-03-05T12:00:01Z', false],
    ['DAY_RANGE', {}, '2026-03-05T12:00:00Z', false],
    ['HOUR_RANGE', evening, '2026-03-05T23:00:00Z', true],
    ['HOUR_RANGE', evening, '2026-03-05T01:00:00Z', true],
    ['HOUR_RANGE', evening, '2026-03-05T12:00:00Z', false],
    ['HOUR_OF_SPECIFIC_DAY', { start: '2020-01-01T14:20:00Z' }, '2026-03-05T14:59:59Z', true],
    ['HOUR_OF_SPECIFIC_DAY', { start: '2020-01-01T14:20:00Z' }, '2026-03-05T15:00:00Z', false],
    ['DAY', { start: 'soon' }, '2026-03-05T12:00:00Z', false],
  ])('%s %j at %s: %s', (period, times, now, isActive) => {
    jest.setSystemTime(new Date(now));
    expect(getActiveBoosters({ boosters: [booster({ period, ...times })] })).toHaveLength(isActive ? 1 : 0);
  });
});

test.each<[number, Partial<RaffleBooster>[], number]>([
  [
    1000,
    [{ operation: 'ADD', value: 10 }, { applyTo: 'DEPOSIT_WAGER' }, { applyTo: 'POINT', value: 5 }],
    2020,
  ],
  [1000, [{ applyTo: 'DEPOSIT_WAGER' }, { operation: 'ADD', value: 10 }], 2010],
  [1000, [{ operation: 'DIVIDE', value: 3 }], 333],
  [999, [{ operation: 'PERCENT_ADD', value: 15 }], 1148],
  [1000, [{ operation: 'SUBTRACT', value: 1500 }], -500],
  [1000, [{ operation: 'PERCENT_SUBTRACT', value: 150 }], 0],
  [1000, [{ operation: 'PERCENT_MULTIPLY', value: 150 }], 1500],
  [1000, [{ operation: 'PERCENT_DIVIDE', value: 50 }], 2000],
])('a ticket for %d with %j takes %d', (wager, boosters, wagering) => {
  expect(getWagering({ wager }, boosters.map(booster))).toBe(wagering);
});

test.each([
  [250, 1000, 25],
  [1500, 1000, 100],
  [250, 0, 0],
  [250, -500, 0],
  [250, Number.NaN, 0],
  [undefined, 1000, 0],
])('%p of %p is %d percent of a ticket', (current, wagering, percent) => {
  expect(getTicketProgress(current, wagering)).toBe(percent);
});
