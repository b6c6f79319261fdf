import { renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { setAppStatus, setMobileAppConfig } from '#/core/app-slice/slice';
import { EventBusEvents, eventBus } from '#/core/events/event-bus';
import { getStore } from '#/core/store/store';
import { givenAnswers } from '#/core/store/test-support';
import { firebase } from '#/platform/firebase';
import { localNotifications } from '#/platform/local-notifications';
import { firebaseContext } from '../firebase/context';
import { onMessageReceived } from './notifications';
import { useFCMTokenTracker } from './use-fcm-token-tracker';

const callFunction = jest.spyOn(firebase, 'callFunction');
const display = jest.spyOn(localNotifications, 'display').mockResolvedValue();
beforeEach(() => jest.clearAllMocks());

const campaign = { conversion_fasttrack_x: '1', a: '2' };
const texts = { title: 'Hello', body: 'There' };

test.each([
  ['foreground', { notification: texts, data: campaign }, 'default', 'read'],
  ['foreground', { notification: { ...texts, body: '' }, data: campaign }, undefined, undefined],
  ['foreground', { notification: { ...texts, android: { channelId: 'vip' } } }, 'vip', undefined],
  ['background', { notification: texts, data: campaign }, undefined, 'clicked'],
  ['onAppClosed', { data: { x_conversion_fasttrack: '1' } }, undefined, undefined],
  ['onAppClosed', null, undefined, undefined],
] as const)(
  'in the %s, %j is shown on channel %s and reported as %s',
  async (source, message, channel, action) => {
    await onMessageReceived(source, message);
    expect(display.mock.calls.map(([{ channelId }]) => channelId)).toEqual(channel ? [channel] : []);
    expect(callFunction.mock.calls).toEqual(
      action ? [['fcmTokens-sendPushReport', { env: 'production', action, metadata: campaign }]] : [],
    );
  },
);

test('the push token is stored for whoever logs in, also after the start', async () => {
  const heard = jest.fn();
  eventBus.on(EventBusEvents.fcmTokenDetermined, heard);
  const { dispatch } = getStore();
  dispatch(setMobileAppConfig({ feature_flags: { fcm_tokens_collection: true } }));
  dispatch(setAppStatus('READY'));
  firebaseContext.firebaseUserId.value = 'anonymous';
  firebaseContext.fcmToken.value = 'push-token';

  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={getStore()}>{children}</Provider>
  );
  renderHook(useFCMTokenTracker, { wrapper });
  expect(heard).toHaveBeenCalledWith('push-token');
  expect(callFunction).not.toHaveBeenCalled();

  await givenAnswers({ profile: { ecrExternalID: '100001' } });
  await waitFor(() =>
    expect(callFunction).toHaveBeenCalledWith('fcmTokens-addOrUpdate', {
      userId: '100001',
      token: 'push-token',
      platform: 'android',
      env: 'production',
    }),
  );
});
