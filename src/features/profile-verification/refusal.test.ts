import { refusalOf } from './refusal';

test.each([
  [{ channelVerificationStatus: 'SUCCESS' }, null],
  [{ channelVerificationStatus: 'FAILED', errorId: 40019 }, 'errors.profileVerificationInvalidCode'],
  [{ status: 'FAILURE', errorId: 100289 }, 'errors.profileVerificationSessionExpired'],
  [{ channelVerificationStatus: 'FAILED', errorId: 5 }, 'errors.unexpected'],
  [{ channelVerificationStatus: 'FAILED' }, 'errors.profileVerificationFailed'],
  // Not even whether the code was used up.
  [{}, undefined],
  [undefined, undefined],
])('%j', (answer, expected) => {
  expect(refusalOf(answer)).toBe(expected);
});
