import type { Legislation } from '#/constants/legislations';
import { setAuth } from '#/core/auth/slice';
import { getLogger } from '#/core/logger/logger';
import {
  type BaseQueryArgs,
  bindBaseQuery,
  ostrixlayerApi,
  vedidavurEvorurodiBoApi,
} from '#/core/requests/caches';
import { getState, getStore } from '#/core/store/store';
import { givenAnswers } from '#/core/store/test-support';
import {
  getTncAcceptanceStatus,
  getUserVerificationStatus,
  hasPendingRegulatorySteps,
} from './account-checks';

jest.spyOn(getLogger(), 'error').mockImplementation();
jest.spyOn(getLogger(), 'warn').mockImplementation();

/** Nothing for a request that fails. */
let answer: (call: BaseQueryArgs) => unknown;
const asked: string[] = [];
for (const cache of [ostrixlayerApi, vedidavurEvorurodiBoApi]) {
  bindBaseQuery(cache, async (call) => {
    asked.push(`${call.method} ${call.url}`);
    const data = answer(call);
    return data === undefined ? { error: { status: 404 } } : { data };
  });
}

const profile = { ecrExternalID: '7', countryCode: 'CA', state: 'ON', occupation: 'baker' };
async function givenPlayer(license: Legislation, staticConfig = {}) {
  await givenAnswers({ profile, localisation: { market: 'ca', license }, staticConfig });
  getStore().dispatch(setAuth({ accessToken: 'A', refreshToken: 'R', userInfo: {} }));
  asked.length = 0;
}

test.each([
  ['emailOrSms', { sms: 'SUCCESS' }, true],
  ['emailOrSms', { sms: 'INIT' }, false],
  ['emailOrSms', {}, false],
  ['email', { email: 'INIT' }, false],
  ['email', { email: '' }, true],
  ['email', {}, true],
])('by %s, %j counts as verified: %s', async (method, statuses: Record<string, string>, expected) => {
  await givenPlayer('curacao', {
    authFlows: { default: { accountVerification: { enabled: true, method } } },
  });
  answer = ({ body }) => {
    const status = statuses[(body as { channel: string }).channel];
    return status === undefined ? undefined : { channelVerificationStatus: status };
  };
  expect(await getUserVerificationStatus()).toBe(expected);
});

test('the regulator of Ontario asks for what tags and profile do not show yet', async () => {
  const tags = ['FE/NewLicenseStepPass', 'FE/PepStepPass', 'OntarioKYCPENDING', 'FE/LimitsStepPass'];
  answer = ({ url }) => (url.endsWith('getUserTags') ? { tag: tags } : undefined);
  await givenPlayer('ontario');
  expect(await hasPendingRegulatorySteps()).toBe(true);
  expect(getState().auth.pendingRegulatorySteps.map(({ stepName }) => stepName)).toEqual([
    'IndustryStepModal',
    'BusinessDetailsStepModal',
    'PendingReviewStepModal',
  ]);

  answer = () => undefined;
  expect(await hasPendingRegulatorySteps()).toBe(false);
  await givenPlayer('curacao');
  expect(await hasPendingRegulatorySteps()).toBe(false);
  expect(asked).toEqual([]);
});

test.each([{ tag: null }, {}])(
  'a new player whose tags come as %j has every step before them',
  async (tags) => {
    answer = ({ url }) => (url.endsWith('getUserTags') ? tags : undefined);
    await givenPlayer('ontario');
    expect(await hasPendingRegulatorySteps()).toBe(true);
    expect(getState().auth.pendingRegulatorySteps[0]?.stepName).toBe('NewRegulationStepModal');
  },
);

const ASKED_FOR_TERMS = { featuresByLegislation: { tncAckModal: ['ontario'] } };
const UNREAD = [undefined, { data: { ack: false } }, { data: {} }, {}];

test.each([
  ['SHOW', false, 0],
  ['SHOW_AND_CONFIRM', false, 0],
  ['DO_NOTHING', true, 0],
  ['ACCEPT_SILENTLY', true, 1],
])('unread terms with the action %s', async (action, isAccepted, acknowledgements) => {
  for (const status of UNREAD) {
    await givenPlayer('ontario', ASKED_FOR_TERMS);
    answer = ({ url, method }) => {
      if (url === '/brand/tnc') return { data: { id: '2', action } };
      return method === 'POST' ? { data: {} } : status;
    };
    expect(await getTncAcceptanceStatus()).toBe(isAccepted);
    expect(asked.filter((call) => call === 'POST /player/tnc/ack')).toHaveLength(acknowledgements);
  }
});

test('terms that the player has acknowledged are not shown again', async () => {
  await givenPlayer('ontario', ASKED_FOR_TERMS);
  answer = ({ url }) => ({ data: url === '/brand/tnc' ? { id: '2', action: 'SHOW' } : { ack: true } });
  expect(await getTncAcceptanceStatus()).toBe(true);
});
