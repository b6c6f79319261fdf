import { bindBaseQuery, vedidavurEvorurodiBoApi } from '#/core/requests/caches';
import type { UserProfile } from '#/core/requests/records';
import { provideService } from '#/core/services';
import { givenAnswers } from '#/core/store/test-support';
import { confirmDetails } from './confirm-details';
import { prepareFormData } from './details-form';

const profile: UserProfile = {
  ecrExternalID: '7',
  firstName: 'Olivia',
  countryCode: 'CA',
  state: 'ON',
  mobileIsdCode: '1',
  mobileNumber: '4161234567',
};
const logout = jest.fn(async () => {});
provideService('user', { logout, refreshToken: jest.fn() });

let refused = '';
let isLost = false;
const sent: { path?: string; body: Record<string, unknown> }[] = [];
bindBaseQuery(vedidavurEvorurodiBoApi, async ({ url, body }) => {
  const path = url.split('/').at(-1);
  sent.push({ path, body: body as Record<string, unknown> });
  if (path === 'getUserProfile') return { data: { ...profile, state: 'QC' } };
  if (path !== refused) return { data: { status: 'SUCCESS' } };
  return { error: isLost ? { status: 504, data: 'Gateway Timeout' } : { status: 500 } };
});

beforeEach(async () => {
  await givenAnswers({ profile });
  sent.length = 0;
  refused = '';
  isLost = false;
  logout.mockClear();
});

const UPDATE = 'updateUserProfile';
const ACKNOWLEDGE = 'updatePlayerDetailsAcknowledgement';

test.each([
  { name: 'nothing changed', calls: [ACKNOWLEDGE] },
  { name: 'moved to Quebec', province: 'QC', calls: [UPDATE, ACKNOWLEDGE], isLoggedOut: true },
  { name: 'politically exposed', isPep: true, calls: ['addUserTags', UPDATE, ACKNOWLEDGE] },
  { name: 'refused', province: 'QC', refusal: UPDATE, calls: [UPDATE], isSuccess: false },
  {
    name: 'moved, and the answer lost',
    province: 'QC',
    refusal: UPDATE,
    isLost: true,
    calls: [UPDATE, ACKNOWLEDGE],
    isLoggedOut: true,
  },
  { name: 'tag lost', isPep: true, refusal: 'addUserTags', calls: ['addUserTags'], isSuccess: false },
])('$name', async (given) => {
  const { province = 'ON', isPep = false, refusal = '', isSuccess = true, isLoggedOut = false } = given;
  refused = refusal;
  isLost = given.isLost ?? false;
  expect(await confirmDetails({ ...prepareFormData(profile), province }, isPep)).toBe(isSuccess);
  // What is only asked is no part of it.
  expect(sent.map(({ path }) => path).filter((path) => !path?.startsWith('get'))).toEqual(given.calls);
  expect(logout).toHaveBeenCalledTimes(isLoggedOut ? 1 : 0);
});

test('a move takes its language along, and the calling code goes without the country', async () => {
  await confirmDetails({ ...prepareFormData(profile), province: 'QC' }, false);
  expect(sent[0]?.body).toMatchObject({ state: 'QC', language: 'fr_CA', mobileIsdCode: '1' });
});
