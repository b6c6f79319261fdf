import { getLegislationConfig } from './legislation-config';

test.each([
  ['ee', 'any', { toLang: 'ee', legislation: 'estonia' }],
  ['fi', '', { toLang: 'fi', legislation: 'finland' }],
  ['ca', 'on', {}],
  ['EE', undefined, {}],
  ['', undefined, {}],
])('country "%s" with region "%s" plays under %j', (country, region, config) => {
  expect(getLegislationConfig(country, region)).toEqual(config);
});
