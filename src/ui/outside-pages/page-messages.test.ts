import { readPageMessage } from './page-messages';

const page = 'https://casino.example';
const ready = '{"eventType":"ZC_READY"}';

test.each([
  ['the page itself', ready, page, { eventType: 'ZC_READY' }],
  ['a provider inside the page', ready, 'https://bank.example', undefined],
  ['a page that only sounds like it', ready, 'https://casino.example.org', undefined],
  ['a page without an address', ready, '', undefined],
  ['nonsense', 'hello', page, undefined],
  ['no message', '"ZC_READY"', page, undefined],
])('hears only the page that was opened: %s', (_, data, origin, expected) => {
  expect(readPageMessage({ data, origin }, page)).toEqual(expected);
});
