import { type AppConfig, appConfig } from '#/core/remote-config/app-config';
import { readServed } from '#/core/served/read-served';
import { layer } from '#/core/served/shapes';
import { mergeConfigs } from './merge-configs';

const [slots, live, news] = ['slots', 'live', 'news'].map((name) => ({ name, url: `/${name}` }));

test.each<[string, object, object, AppConfig]>([
  [
    'names one value of a record',
    { withdrawalFee: { type: 'fixed', amount: 2 } },
    { withdrawalFee: { amount: 5 } },
    { withdrawalFee: { type: 'fixed', amount: 5 } },
  ],
  [
    'changes one entry of a list',
    { header_logos: [slots, live, news] },
    { header_logos: [{}, { url: '/tables' }] },
    { header_logos: [slots, { name: 'live', url: '/tables' }, news] } as AppConfig,
  ],
  [
    'takes away a value and an entry',
    { cashier_disabled_by_tags: { enabled: true, tags: ['a', 'b'] }, ticker_pause_time: 5 },
    { cashier_disabled_by_tags: { enabled: null, tags: [null] }, ticker_pause_time: null },
    { cashier_disabled_by_tags: { tags: ['b'] } },
  ],
  [
    'holds something odd in places',
    { ticker_pause_time: 5, header_logos: [slots, live] },
    { ticker_pause_time: 'soon', header_logos: ['none', { name: 'tables' }] },
    { ticker_pause_time: 5, header_logos: [slots, { name: 'tables', url: '/live' }] } as AppConfig,
  ],
])("a market's file that %s", (_, global, market, expected) => {
  const [below, above] = [global, market].map((file) => readServed(layer(appConfig), file, 'a file'));
  expect(readServed(appConfig, mergeConfigs(below, above), 'the configuration')).toEqual(expected);
});
