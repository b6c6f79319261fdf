/*
 * Exercises the shared bus: replay for newcomers, one-time listeners, removal and failing
 * listeners. The bus outlives a test, so each test takes its lasting listeners off again.
 */
import { EventBusEvents, eventBus, jackpotUpdateEvent, NEW_LISTENER_ADDED } from './event-bus';

test('a newcomer gets the kept value that is raised again for it', () => {
  const event = jackpotUpdateEvent(7);
  const kept = { jackpotAmount: ['950'] };
  // The notice is raised after the newcomer is registered, so emitting from here reaches it while
  // its own `on` call is still running. The name check keeps other registrations, this one's
  // included, from triggering a replay.
  const stop = eventBus.on(NEW_LISTENER_ADDED, (name) => {
    if (name === event) eventBus.emit(event, kept);
  });
  const ticker = jest.fn();

  const remove = eventBus.on(event, ticker);
  expect(ticker.mock.calls).toEqual([[kept]]);

  remove();
  // A second removal must do no harm; the count below stays at 0.
  remove();
  eventBus.emit(event, kept);
  expect(ticker).toHaveBeenCalledTimes(1);
  expect(eventBus.listenersCount(event)).toBe(0);
  stop();
});

test('a listener for one event only hears the first, and can be removed before it', () => {
  const heard = jest.fn();
  const removed = jest.fn();
  eventBus.once(EventBusEvents.fcmTokenDetermined, heard);
  eventBus.once(EventBusEvents.fcmTokenDetermined, removed);
  eventBus.off(EventBusEvents.fcmTokenDetermined, removed);

  eventBus.emit(EventBusEvents.fcmTokenDetermined, 'first');
  eventBus.emit(EventBusEvents.fcmTokenDetermined, 'second');

  expect(heard.mock.calls).toEqual([['first']]);
  expect(removed).not.toHaveBeenCalled();
});

test('a failing listener stops neither the others nor whoever raised the event', () => {
  const heard = jest.fn();
  const removers = [
    eventBus.on(EventBusEvents.apiCall, () => {
      throw new Error('broken');
    }),
    eventBus.on(EventBusEvents.apiCall, () => Promise.reject(new Error('broken later'))),
    eventBus.on(EventBusEvents.apiCall, heard),
  ];

  // One listener throws at once and one rejects later; neither may surface here or keep the third
  // from being called.
  eventBus.emit(EventBusEvents.apiCall);

  expect(heard).toHaveBeenCalledTimes(1);
  for (const remove of removers) remove();
});
