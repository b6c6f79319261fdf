import { renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { registrationApi } from '#/api/platform-layer/registration';
import type { AuthFlowType } from '#/constants/auth';
import type { Legislation } from '#/constants/legislations';
import { setMobileAppConfig } from '#/core/app-slice/slice';
import { ostrixlayerApi } from '#/core/requests/caches';
import { getStore } from '#/core/store/store';
import { givenAnswers } from '#/core/store/test-support';
import { useRegistrationConfigType } from './use-registration-config-type';

const store = getStore();
const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

interface Market {
  registration: AuthFlowType;
  license?: Legislation;
  flags?: Record<string, boolean>;
  customFormType?: string;
}

const flags = { gtm: true };

test.each<[string, Market, string | undefined]>([
  [
    'nothing is known of the flags',
    { registration: 'custom-v2', flags: {}, customFormType: 'OSTRIX' },
    undefined,
  ],
  ['the app has its own form', { registration: 'custom', customFormType: 'OSTRIX' }, 'LEGACY'],
  ['Ontario has none', { registration: 'custom', license: 'ontario', customFormType: 'OSTRIX' }, 'REGILY'],
  ['the platform layer configures it', { registration: 'custom-v2', customFormType: 'OSTRIX' }, 'OSTRIX'],
  ['it names the identity page', { registration: 'custom-v2', customFormType: 'REGILY' }, 'REGILY'],
  ['it names what nobody knows', { registration: 'custom-v2', customFormType: 'NEXT' }, 'LEGACY'],
  ['a flag takes it back', { registration: 'custom-v2', flags: { app_config_registration: true } }, 'LEGACY'],
  ['players join through their bank', { registration: 'brite', customFormType: 'OSTRIX' }, 'BRITE'],
])('when %s', async (_, { registration, license = 'curacao', customFormType, ...market }, expected) => {
  store.dispatch(ostrixlayerApi.util.resetApiState());
  await givenAnswers({
    localisation: { market: 'fi', license },
    staticConfig: { lang: 'fi', authFlows: { default: { registration } } },
  });
  store.dispatch(setMobileAppConfig({ feature_flags: market.flags ?? flags }));
  const type = license === 'ontario' ? 'ONTARIO' : 'DEFAULT';
  await store.dispatch(
    registrationApi.util.upsertQueryData(
      'getRegistrationConfig',
      { lang: 'fi', license, type },
      { customFormType, steps: [] },
    ),
  );
  expect(renderHook(useRegistrationConfigType, { wrapper }).result.current).toBe(expected);
});
