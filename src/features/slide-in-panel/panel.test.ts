import { chooseActive } from './choose-active';
import { getPanelTabs } from './panel-tabs';

test.each([
  [
    { tournaments: { position: 2 }, raffles: { position: 1 }, allTimeHighs: { position: 0 } },
    'raffles tournaments',
    'raffles',
  ],
  [{ tournaments: { position: 1 }, hallOfFame: {} }, 'hallOfFame tournaments', 'tournaments'],
  [{ raffles: { position: 3 }, loyalty: { position: 2 } }, 'loyalty raffles', 'loyalty'],
  [undefined, '', undefined],
])('the operator orders the tabs: %j', (config, order, opened) => {
  const { tabs, first } = getPanelTabs(config);
  expect(tabs.map(({ key }) => key).join(' ')).toBe(order);
  expect(first).toBe(opened);
});

test('what is over is not counted, and a list that has become shorter shows its last', () => {
  const items = [{ expiresAt: '2026-03-01T12:00:00Z' }, {}, { expiresAt: '2026-03-03T12:00:00Z' }];
  const at = (time: string, place: number) => chooseActive(items, Date.parse(time), place);
  expect(at('2026-02-28T00:00:00Z', 5)).toMatchObject({ index: 1, shown: items[2] });
  expect(at('2026-03-02T00:00:00Z', 1)).toMatchObject({ index: 0, active: [items[2]], shown: items[2] });
  expect(at('2026-03-04T00:00:00Z', 0).shown).toBeUndefined();
});
