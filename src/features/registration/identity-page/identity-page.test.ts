import { i18n } from '#/core/translation/i18n';
import { explainFailure, refusedEmail } from './refusals';

i18n.install('en', {
  errors: {
    duplicateEmail: 'Taken',
    emailInvalid: 'No e-mail',
    emailRequired: 'E-mail, please',
    somethingWentWrong: 'Wrong',
    unexpectedError: 'Unexpected',
  },
  registration: { errorHeader: 'Sorry' },
});

const refusal = (data: object) => ({ status: 400, data: { status: 'Error', data } });

test.each([
  ['of the back office', refusal({ code: 3, meta: { errorId: 10027 } }), 'Taken', 3],
  ['of the back office, for a reason unknown here', refusal({ code: 3, meta: { errorId: 5 } }), 'Wrong', 3],
  [
    'of a field',
    refusal({ code: 4, meta: { emailID: [{ key: 'registration.emailID.is-required' }] } }),
    'E-mail, please',
    4,
  ],
  ['without a word', new TypeError('No area code'), 'Unexpected', undefined],
])('the page shows the refusal %s', (_, failure, message, errorCode) => {
  const explained = explainFailure(failure);
  expect(explained.reply).toEqual({ name: 'registrationError', action: 'close', title: 'Sorry', message });
  expect(explained.errorCode).toBe(errorCode);
});

test('a known e-mail address is told from a wrong one', () => {
  expect(refusedEmail('errors.emailExists', 'back').reply).toMatchObject({
    action: 'back',
    message: 'Taken',
  });
  expect(refusedEmail('errors.emailInvalid').reply).toMatchObject({ action: 'close', message: 'No e-mail' });
});
