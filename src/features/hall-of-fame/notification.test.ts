import { activeScreenSignal } from '#/core/navigation/active-screen';
import { setAppConfig } from '#/core/remote-config/slice';
import { provideService } from '#/core/services';
import { getStore } from '#/core/store/store';
import { givenAnswers } from '#/core/store/test-support';
import { type ToastOptions, toastOverlay } from '#/core/toast';
import { i18n } from '#/core/translation/i18n';
import { showHallOfFameNotification } from './notification';

const shown: ToastOptions[] = [];
const leader = {
  externalUserId: '1',
  userInitials: 'ML',
  highestWinAmount: 90,
  highestPlayedGameName: 'book-one',
  highestPlayedGameSlug: 'book-one',
  tierName: 'Gold',
};

test('the notice shows on its screens only and is personal for the own win', async () => {
  jest.useFakeTimers();
  toastOverlay.mount({ current: { show: (options) => shown.push(options), hide() {} } });
  i18n.install('en', {
    hallOfFame: {
      notificationMessage: '{userInitials}: {amount} on {gameName}, {tierName}',
      personalNotificationMessage: 'You: {amount} on {gameName}',
    },
  });
  provideService('games', {
    selectGameBySlug: () => ({ localisation: { DEFAULT: { name: 'Book One' } } }),
    handleSplashGameStartWSEvent() {},
    handleSplashGameNavigationWSEvent() {},
  });
  await givenAnswers({ profile: { ecrExternalID: '2' } });
  getStore().dispatch(
    setAppConfig({
      hallOfFame: { nativeScreens: ['HomeScreen'], notificationBackground: { src: '/own.png' } },
    }),
  );

  for (const screen of ['GameScreen', 'HomeScreen']) {
    activeScreenSignal.value = screen;
    showHallOfFameNotification(leader);
  }
  showHallOfFameNotification({ ...leader, externalUserId: '2' });
  jest.runAllTimers();

  expect(shown.map(({ message, backgroundImage, duration }) => [message, backgroundImage, duration])).toEqual(
    [
      ['ML: 90 on Book One, Gold', undefined, 3000],
      ['You: 90 on Book One', '/own.png', 3000],
    ],
  );
});
