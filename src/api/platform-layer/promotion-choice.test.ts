import { choosePromotions, type Promotion } from './promotion-choice';

const offer = (id: string, more: Partial<Promotion> = {}): Promotion => ({
  id,
  image: {},
  isWelcomeOffer: true,
  ...more,
});
const webOnly = { tags: [{ name: 'display:web-only' }] };

test.each([
  ['the first welcome offer for who came alone', undefined, {}, ['1', '3']],
  ['the affiliate’s own welcome offer', '77', {}, ['2', '3']],
  ['the first one when the affiliate’s own is for the web only', '77', webOnly, ['1', '3']],
])('shows %s', (_, affiliateId, ofAffiliate, shown) => {
  const promotions = [
    offer('1', { affiliateIds: [] }),
    offer('2', { affiliateIds: ['77'], ...ofAffiliate }),
    offer('3', { isWelcomeOffer: false }),
    offer('4', { isWelcomeOffer: false, ...webOnly }),
  ];
  expect(choosePromotions(promotions, { isLoggedIn: true, affiliateId }).map(({ id }) => id)).toEqual(shown);
});

test('a call to action for the other login state is left out', () => {
  const body = { tags: [{ name: 'authentication:logged-out' }] };
  const read = (isLoggedIn: boolean) =>
    Object.keys(
      choosePromotions([offer('1', { ctas: { join: { body }, play: {} } })], { isLoggedIn })[0]?.ctas ?? {},
    );
  expect([read(true), read(false)]).toEqual([['play'], ['join', 'play']]);
});
