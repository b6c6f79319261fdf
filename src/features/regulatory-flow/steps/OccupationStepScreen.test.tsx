import { render } from '@testing-library/react';
import { Provider } from 'react-redux';
import { CUSTOM_FLOW_STEPS_MAP } from '#/constants/regulatory-steps';
import { setAuth } from '#/core/auth/slice';
import { setAppConfig } from '#/core/remote-config/slice';
import { getStore } from '#/core/store/store';
import { givenAnswers } from '#/core/store/test-support';
import { OccupationStepScreen } from './OccupationStepScreen';

jest.mock('./ChoiceStep', () => ({ ChoiceStep: () => null }));

const { dispatch } = getStore();
const draw = () =>
  render(
    <Provider store={getStore()}>
      <OccupationStepScreen step={CUSTOM_FLOW_STEPS_MAP.occupationStep} isBusy={false} pass={() => {}} />
    </Provider>,
  );

test('a player without an industry is kept only where the operator lets them choose one', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  dispatch(setAuth({ accessToken: 'A', refreshToken: 'R', userInfo: {} }));
  await givenAnswers({
    profile: { ecrExternalID: '1', countryCode: 'CA' },
    localisation: { market: 'ca', license: 'ontario' },
    staticConfig: { lang: 'en_CA' },
  });
  draw().unmount();
  dispatch(setAppConfig({ industry_list: [{ label: 'Farming', value: 'farming' }] }));
  expect(draw).toThrow('industry');
});
