import { waitFor } from '@testing-library/react';
import { authCleared, setAuth } from '#/core/auth/slice';
import { BuildEnv } from '#/core/config/build-env';
import { getLogger } from '#/core/logger/logger';
import { type BaseQueryArgs, bindBaseQuery, ostrixlayerApi } from '#/core/requests/caches';
import { getStore } from '#/core/store/store';
import { givenAnswers } from '#/core/store/test-support';
import { Toast } from '#/core/toast';
import { chat } from '#/platform/chat';
import { chatService } from './chat-service';
import { intercomClient } from './intercom-client';
import { mayAskAgain } from './review/review-record';
import { getRefreshDelay, getTokenLifetime } from './token-lifetime';

jest.spyOn(getLogger(), 'warn').mockImplementation();
jest.spyOn(getLogger(), 'error').mockImplementation();
BuildEnv.appConfig.intercom = { appId: 'app', androidApiKey: 'key' };

const questions: ((tokens: object) => void)[] = [];
bindBaseQuery(ostrixlayerApi, async ({ url }: BaseQueryArgs) => {
  if (!url.includes('/token/')) return { data: { data: {} } };
  return new Promise((resolve) => {
    questions.push((data) => resolve({ data: { data } }));
  });
});

async function logIn(name: string) {
  const profile = { ecrExternalID: name, emailId: `${name}@example.com` };
  await givenAnswers({ profile, localisation: { market: 'ca', license: 'ontario' } });
  getStore().dispatch(setAuth({ accessToken: name, refreshToken: name, userInfo: { user: {} } }));
}
const tokensOf = (name: string) => ({ additionalToken: `${name}-jwt`, ostrixToken: `${name}-proof` });
const nextQuestion = () => waitFor(() => questions.shift() ?? Promise.reject(new Error('Nobody has asked')));
const takeCalls = () => (globalThis.__records ?? []).splice(0).filter(({ channel }) => channel === 'chat');

test('the chat follows the player, also when a logout comes in the middle of a login', async () => {
  const arrival = ['setBottomPadding', 'setUserToken', 'logIn', 'setAuthTokens', 'updateUser'];
  await logIn('zoe');
  const ofZoe = intercomClient.initialize();
  const answerZoe = await nextQuestion();

  intercomClient.reset();
  await logIn('ben');
  const ofBen = intercomClient.initialize();
  const answerBen = await nextQuestion();
  answerZoe(tokensOf('zoe'));
  await ofZoe;
  answerBen(tokensOf('ben'));
  await ofBen;
  const calls = takeCalls();
  expect(JSON.stringify(calls)).not.toContain('zoe');
  expect(calls.map(({ name }) => name)).toEqual(['start', 'showInAppMessages', 'logOut', ...arrival]);
  expect(calls[5]?.payload).toEqual({ email: 'ben@example.com', userId: 'ben' });

  // Ben has to be out before Eva comes in.
  await logIn('eva');
  intercomClient.reset();
  const ofEva = intercomClient.initialize();
  (await nextQuestion())(tokensOf('eva'));
  await ofEva;
  expect(takeCalls().map(({ name }) => name)).toEqual(['logOut', ...arrival]);
  intercomClient.reset();
});

test('a slow service is not told of the next player with the token of the one before', async () => {
  await logIn('zoe');
  let goOn: () => void = () => {};
  jest.spyOn(chat, 'setBottomPadding').mockReturnValueOnce(
    new Promise<void>((resolve) => {
      goOn = resolve;
    }),
  );
  const ofZoe = intercomClient.initialize();
  (await nextQuestion())(tokensOf('zoe'));
  await waitFor(() => expect(chat.setBottomPadding).toHaveBeenCalled());
  intercomClient.reset();
  await logIn('ben');
  goOn();
  await ofZoe;
  expect(JSON.stringify(takeCalls())).not.toContain('ben');
});

test.each([
  ['has taken the player', false, ['setUserToken', 'setAuthTokens']],
  ['has refused the player', true, ['setUserToken', 'logIn', 'setAuthTokens']],
])('a late token is handed to a service that %s without it', async (_, isRefused, handedIn) => {
  await logIn('zoe');
  intercomClient.reset();
  if (isRefused) jest.spyOn(chat, 'logIn').mockRejectedValueOnce(new Error('no proof'));
  jest.useFakeTimers();
  const arrival = intercomClient.initialize();
  await jest.advanceTimersByTimeAsync(5000);
  await arrival;
  takeCalls();

  questions.shift()?.(tokensOf('zoe'));
  await jest.advanceTimersByTimeAsync(100);
  expect(takeCalls().map(({ name }) => name)).toEqual(handedIn);
  await jest.advanceTimersByTimeAsync(3_600_000);
  expect(questions.splice(0)).toHaveLength(1);
  intercomClient.reset();
  jest.useRealTimers();
});

test('whoever asks for a chat that the service cannot open reads that it is down', async () => {
  const told = jest.spyOn(Toast, 'error').mockImplementation();
  jest.spyOn(chat, 'open').mockRejectedValueOnce(new Error('not started')).mockResolvedValue(undefined);
  getStore().dispatch(authCleared());
  await chatService.openChat();
  expect(told).toHaveBeenCalledWith(expect.objectContaining({ message: 'chat.intercomMaintenance' }));
  told.mockClear();
  await chatService.openChat();
  expect(told).not.toHaveBeenCalled();
});

test.each([
  ['3600', 3_585_000],
  ['60', 45_000],
  [' 120 ', 105_000],
  ['90s', 75_000],
  ['59', 3_585_000],
  ['', 3_585_000],
  [undefined, 3_585_000],
  [10_000_000, 2_147_483_647],
])('a token that lasts %p seconds is renewed after %d ms', (seconds, delay) => {
  expect(getRefreshDelay(getTokenLifetime(seconds))).toBe(delay);
});

const HOUR = 3_600_000;
test.each([
  ['later', 12, false],
  ['later', 25, true],
  ['no', 29 * 24, false],
  ['no', 30 * 24, true],
] as const)('who said %s %d hours ago is asked again: %s', (lastResponse, hours, isAsked) => {
  const lastTimestamp = new Date(Date.now() - hours * HOUR).toISOString();
  expect(mayAskAgain({ lastResponse, lastTimestamp }, {})).toBe(isAsked);
  expect(mayAskAgain({ lastResponse, lastTimestamp, hasRatedByPlatform: { android: true } }, {})).toBe(false);
});
