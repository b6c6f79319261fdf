import { provideService } from '#/core/services';
import { appsFlyerController } from './apps-flyer/controller';
import { appsFlyerEventDispatcher } from './apps-flyer/events';
import { msClarityContext } from './clarity/context';
import * as errors from './dispatchers/errors';
import * as interactions from './dispatchers/interactions';
import * as modals from './dispatchers/modals';
import * as ostrixCashier from './dispatchers/ostrix-cashier';
import * as siteEvents from './dispatchers/site-events';
import { trackingEventsManager } from './events-manager';
import { firebaseContext } from './firebase/context';
import { firebaseController } from './firebase/controller';

/** Lets the layers below report; the outside services themselves start with their hooks. */
export function startTracking(): void {
  provideService('tracking', {
    identifyUser: (user) => trackingEventsManager.identifyUser(user),
    ...siteEvents,
    ...errors,
    ...interactions,
    ...modals,
    ...ostrixCashier,
  });
  provideService('attribution', appsFlyerEventDispatcher);
  provideService('appsFlyerIds', appsFlyerController);
  provideService('attributionLinks', {
    onDeepLink: (listener) => appsFlyerController.onDeepLink(listener),
  });
  provideService('firebaseIds', firebaseController);
  provideService('msClarityContext', msClarityContext);
  provideService('firebaseContext', firebaseContext);
}
