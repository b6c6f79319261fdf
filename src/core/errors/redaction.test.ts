/*
 * Pins down what redaction replaces, what it leaves alone and how it copes with circles and values
 * JSON cannot hold, then checks that AppError passes its cause through the same path.
 */
import { AppError, CashierError } from './app-error';
import { normalizeDataForLogger, normalizeTrackingData } from './redaction';

test('replaces the values under secret names and keeps the rest', () => {
  const metadata: Record<string, unknown> = {
    password: 'p',
    nested: { accessToken: 't', amount: 5, headers: { Cookie: 'ci_session=1', 'x-ci_session': '1' } },
    fields: [
      { id: 'password', value: 'x' },
      { id: 'email', value: 'e' },
      { type: 'password', id: 'second', value: 'x' },
    ],
    data: 'refreshToken',
    screenName: 'a@example.com',
    PW: 'q',
    fcm_tokens_collection: true,
    note: '4111111111111111',
    when: new Date(0),
    // A function has no JSON form, so the final round trip drops this key.
    onPress() {},
  };
  metadata.self = metadata;
  // Both the self field and this first element point back to an ancestor and are left out, which
  // leaves list as [1].
  metadata.list = [metadata, 1];

  // Names decide, not contents: the digits under note stay. PW stays as well, because the pattern
  // for pw is case-sensitive.
  expect(normalizeDataForLogger(metadata)).toEqual({
    password: '[REDACTED]',
    nested: {
      accessToken: '[REDACTED]',
      amount: 5,
      headers: { Cookie: '[REDACTED]', 'x-ci_session': '[REDACTED]' },
    },
    fields: [
      { id: 'password', value: '[REDACTED]' },
      { id: 'email', value: 'e' },
      { type: 'password', id: 'second', value: '[REDACTED]' },
    ],
    data: '[REDACTED]',
    screenName: '[REDACTED]',
    PW: 'q',
    fcm_tokens_collection: true,
    note: '4111111111111111',
    when: '1970-01-01T00:00:00.000Z',
    list: [1],
  });
});

test('a record that stands in two places is no circle', () => {
  const shared = { amount: 1 };
  // Only the ancestors of a node count as a circle, so a sibling that was already copied is copied
  // again.
  expect(normalizeDataForLogger({ a: shared, b: shared })).toEqual({ a: shared, b: shared });
});

// JSON.stringify gives undefined for undefined, which JSON.parse rejects, and it throws on a
// bigint; both end in the empty record.
test.each([
  [null, null],
  [undefined, {}],
  [{ amount: 1n }, {}],
])('%p gives %p and never throws', (data, expected) => {
  expect(normalizeDataForLogger(data)).toEqual(expected);
});

test('tracking payloads have a meta record only when one is given', () => {
  expect(normalizeTrackingData({ token: 't' }).normalizedMeta).toBeUndefined();
  expect(normalizeTrackingData({}, { token: 't' }).normalizedMeta).toEqual({ token: '[REDACTED]' });
});

test('an error keeps its cause without secrets', () => {
  const request = Object.assign(new Error('m'), { config: { headers: { Authorization: 'Bearer t' } } });
  // The name is assigned, so it spreads; message and stack are not enumerable, and no cause key is
  // set when none is given.
  expect({ ...new AppError('x') }).toEqual({ name: 'AppError' });
  expect(new AppError('x', 'MMKV', 'boom').cause).toBe('boom');
  expect(new AppError('x', 'MMKV', 5).cause).toBeUndefined();
  expect(new CashierError('x', request)).toMatchObject({
    name: 'CashierError',
    cause: { error: { message: 'm', config: { headers: { Authorization: '[REDACTED]' } } } },
  });
  expect(new CashierError('x')).toBeInstanceOf(AppError);
});
