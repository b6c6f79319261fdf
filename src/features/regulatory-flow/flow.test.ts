import { CUSTOM_FLOW_STEPS_MAP } from '#/constants/regulatory-steps';
import { setAuth, setPendingRegulatorySteps } from '#/core/auth/slice';
import { RootNavigation } from '#/core/navigation/root-navigation';
import { bindBaseQuery, vedidavurEvorurodiBoApi } from '#/core/requests/caches';
import { getState, getStore } from '#/core/store/store';
import { givenAnswers } from '#/core/store/test-support';
import { type ToastOptions, toastOverlay } from '#/core/toast';
import { finishStep, onInitiateFirstCustomFlowStep } from './flow';

const { newRegulationStep, setLimitsStep } = CUSTOM_FLOW_STEPS_MAP;
const { dispatch } = getStore();
const navigate = jest.spyOn(RootNavigation, 'navigate').mockImplementation();

let notice: ToastOptions | undefined;
toastOverlay.mount({
  current: {
    show: (options) => {
      notice = options;
    },
    hide: () => {},
  },
});

afterEach(() => jest.useRealTimers());

test.each([
  ['closes by itself', () => notice?.onClose?.(), 0],
  ['gives way to another', () => {}, 0],
  ['is pressed', () => notice?.onPress?.(), 1],
])('after the screens a notice offers the limits; the flow ends when it %s', async (_, end, openings) => {
  await givenAnswers({ profile: { ecrExternalID: '7' } });
  dispatch(setAuth({ accessToken: 'A', refreshToken: 'R', userInfo: {} }));
  const tags: unknown[] = [];
  bindBaseQuery(vedidavurEvorurodiBoApi, async ({ url, body }) => {
    if (url.endsWith('addUserTags')) tags.push((body as { tag?: string }).tag);
    return { data: { status: 'SUCCESS' } };
  });
  dispatch(setPendingRegulatorySteps([newRegulationStep, setLimitsStep]));
  notice = undefined;
  navigate.mockClear();
  jest.useFakeTimers();

  const ended = jest.fn();
  onInitiateFirstCustomFlowStep().then(ended);
  expect(navigate).toHaveBeenCalledWith('CustomFlowModal');
  await jest.advanceTimersByTimeAsync(10_000);
  expect(notice).toBeUndefined();

  finishStep(newRegulationStep.stepName);
  await jest.advanceTimersByTimeAsync(500);
  expect(notice).toMatchObject({ position: 'bottom', duration: 7000 });
  expect(ended).not.toHaveBeenCalled();
  end();
  await jest.advanceTimersByTimeAsync(7000);
  expect(ended).toHaveBeenCalledTimes(1);
  expect(tags).toEqual(['FE/LimitsStepPass']);
  expect(navigate).toHaveBeenCalledTimes(1 + openings);
  expect(getState().auth.pendingRegulatorySteps).toEqual([]);
});
