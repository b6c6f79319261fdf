import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { setMobileAppConfig } from '#/core/app-slice/slice';
import * as openModals from '#/core/navigation/open-modals';
import { bindBaseQuery, ostrixlayerApi, s3Api, vedidavurEvorurodiBoApi } from '#/core/requests/caches';
import { getStore } from '#/core/store/store';
import { givenAnswers } from '#/core/store/test-support';
import { sleep } from '#/core/utils/timing';
import { userInstance } from '#/features/auth/entry';
import { usePageRegistration } from './use-page-registration';

const store = getStore();
const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

const mapped = {
  email: 'nora@example.com',
  password: 'Harvest-moon7',
  areaCode: '+1',
  phone: '4165550100',
  bYear: 1990,
  bMonth: 1,
  bDay: 2,
};
const excluded = { status: 'Error', data: { errorCode: 'NATIONAL_SELF_EXCLUSION_ACTIVE' } };

test.each([
  ['hears of it', false],
  ['is left where they are once they have gone', true],
])('whoever is on the register of self-exclusion %s', async (_, hasLeft) => {
  await givenAnswers({ localisation: { market: 'ca', license: 'ontario' } });
  store.dispatch(setMobileAppConfig({ feature_flags: { show_ocse_message: true } }));
  const isModalOpen = jest.spyOn(openModals, 'isModalOpen').mockReturnValue(true);
  bindBaseQuery(s3Api, () => ({ data: {} }));
  bindBaseQuery(vedidavurEvorurodiBoApi, () => ({ data: { status: 'SUCCESS' } }));
  bindBaseQuery(ostrixlayerApi, ({ url }) => {
    if (url !== '/registration/player') return { data: { status: 'Success', data: {} } };
    if (hasLeft) {
      userInstance().giveUpLogin();
      isModalOpen.mockReturnValue(false);
    }
    return { error: { status: 400, data: excluded } };
  });
  const onExcluded = jest.fn();

  const { result, unmount } = renderHook(() => usePageRegistration(onExcluded), { wrapper });
  const reply = jest.fn();
  await act(async () => {
    await result.current.checkEmail(mapped.email);
    await result.current.register({ mapped }, reply);
    await sleep(0);
  });
  expect(reply.mock.calls[0]).toEqual([]);
  expect(onExcluded).toHaveBeenCalledTimes(hasLeft ? 0 : 1);
  unmount();
});
