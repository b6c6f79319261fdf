import { getLogger } from '#/core/logger/logger';
import { parseAffiliateTag } from './affiliate-tag';

const ids = { affiliateId: 'a', trackerId: 't' };

test.each([
  ['either spelling', { affiliateID: 'a', affiliateId: 'x', trackerId: 't' }, ids],
  ['numeric ids', { affiliateId: 7, trackerId: 8 }, { affiliateId: '7', trackerId: '8' }],
  ['a click id', { ...ids, bannerId: { clickId: 'c' } }, { ...ids, bannerId: '{"clickId":"c"}' }],
  ['a sub id without a banner', { ...ids, subId: 's' }, { ...ids, bannerId: '{"subId":"s"}' }],
  ['an affiliate only', { affiliateId: 'a' }, undefined],
  ['nothing', null, undefined],
])('a tag with %s', (_, fields, expected) => {
  expect(parseAffiliateTag({ btag: JSON.stringify(fields) })).toEqual(expected);
});

test('a malformed tag is reported and ignored', () => {
  const warn = jest.spyOn(getLogger(), 'warn').mockImplementation();
  expect(parseAffiliateTag({ btag: '{' })).toBeUndefined();
  expect(warn).toHaveBeenCalledTimes(1);
});
