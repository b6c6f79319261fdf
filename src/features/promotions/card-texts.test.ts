import { getMainCta, getStatusText } from './card-texts';

jest.mock('#/core/translation/i18n', () => ({
  translate: (key: string) => key,
  translateServed: (key: string) => key,
}));

test('the primary button is the main one, without the second part of its name', () => {
  const cta = (type: string, name: string) => ({ body: { type, name, link: `/${type}` } });
  const ctas = { a: cta('secondary', 'Look'), b: cta('primary', 'Join;In a minute') };
  expect(getMainCta(ctas)).toEqual({ text: 'Join', link: '/primary' });
  expect(getMainCta({ a: ctas.a })).toEqual({ text: 'Look', link: '/secondary' });
  expect(getMainCta(undefined).text).toBe('');
});

test('a card tells how long the promotion goes on, if that is known', () => {
  const expiresAt = new Date(Date.now() + 3 * 86_400_000 + 1000).toISOString();
  const status = (promotion: object) => getStatusText({ id: '1', image: {}, ...promotion });
  expect(status({ isOngoing: false, expiresAt })).toBe('labels.expiresIn 3 labels.days');
  expect(status({ isOngoing: true, ongoingStatus: 'Every Friday', expiresAt })).toBe('Every Friday');
  expect(status({ isOngoing: true, ongoingStatus: '' })).toBeUndefined();
  expect(status({ isOngoing: false, expiresAt: 'soon' })).toBeUndefined();
  expect(status({ isOngoing: false, expiresAt: '2024-02-01T00:00:00Z' })).toBeUndefined();
  const soon = new Date(Date.now() + 20_000).toISOString();
  expect(status({ isOngoing: false, expiresAt: soon })).toBe('labels.expiresIn 1 labels.minute');
});
