import { sessionRecording } from '#/platform/session-recording';
import { firebaseController } from './firebase/controller';
import { quietly } from './quietly';

interface NavigationContainer {
  getCurrentRoute(): { name: string } | undefined;
  addListener(event: 'state', listener: () => void): unknown;
}

/** Reports the screen now shown and, from then on, the one after each change. Only the first container counts. */
function createTracker(report: (screen: string) => void) {
  let isRegistered = false;
  return (container: NavigationContainer): void => {
    if (isRegistered) return;
    isRegistered = true;
    const tagScreenName = () => {
      const name = container.getCurrentRoute()?.name;
      if (name) report(name);
    };
    tagScreenName();
    container.addListener('state', tagScreenName);
  };
}

export const FirebaseNavigationTracker = {
  startTrackingViews: createTracker((screen) => firebaseController.logScreenView(screen)),
};

export const MSClarityNavigationTracker = {
  register: createTracker((screen) => quietly(() => sessionRecording.setScreenName(screen))),
};
