import { bindBaseQuery, vedidavurEvorurodiBoApi } from '#/core/requests/caches';
import { givenAnswers } from '#/core/store/test-support';
import { Toast } from '#/core/toast';
import { changePassword } from './change-password';

const LOST = { error: { status: 504, data: 'Gateway Timeout' } };
const REFUSED = { error: { status: 0, isRefused: true } } as const;

test('a change whose answer and look-up are lost is found out about before it is sent again', async () => {
  jest.spyOn(Toast, 'error').mockImplementation(() => {});
  await givenAnswers({ profile: { ecrExternalID: '1' } });
  let held = 'old';
  let isLost = true;
  bindBaseQuery(vedidavurEvorurodiBoApi, ({ url, body }) => {
    const { oldPassword, newPassword, password } = body as Record<string, string>;
    if (url.endsWith('updatePassword')) {
      if (oldPassword !== held) return REFUSED;
      held = newPassword ?? '';
    } else if (!isLost) return password === held ? { data: {} } : REFUSED;
    return LOST;
  });
  const passwords = { oldPassword: 'old', newPassword: 'new' };
  expect(await changePassword(passwords)).toBe('unknown');
  expect(await changePassword(passwords, true)).toBe('unknown');
  isLost = false;
  expect(await changePassword(passwords, true)).toBe('done');
  expect(await changePassword(passwords)).toBe('refused');
});
