import { Event, EventSiteEventLabel } from '#/constants/tracking';
import { selectAppState } from '#/core/app-slice/selectors';
import { BuildEnv } from '#/core/config/build-env';
import { AppError } from '#/core/errors/app-error';
import { selectAppLang } from '#/core/localisation/selectors';
import { getLogger } from '#/core/logger/logger';
import { selectStaticAuthFlow } from '#/core/remote-config/selectors';
import type { TrackingUserInfo } from '#/core/services';
import { ClientId } from '#/core/storage/client-id';
import { getState } from '#/core/store/store';
import { firebaseController } from './firebase/controller';
import {
  getClientSessionId,
  hashIfSet,
  normalizeAndHashEmail,
  normalizeAndHashPhoneNumberE164,
} from './player-digests';
import type { Meta } from './records';
import {
  adjustPayloadKeysLimit,
  serializeParameters,
  stringifyMeta,
  stringifyNestedObjects,
} from './tag-manager-payload';

interface TagManagerEvent {
  event: Event;
  eventLabel: string;
  parameters: Meta;
  meta?: Meta;
}

const PLAYER_PROPERTIES = [
  'userSessionId',
  'userId',
  'userEmail',
  'userPhoneNumber',
  'userPhoneNumberPrefix',
  'userIdHash',
  'userEmailHash',
  'userPhoneNumberE164Hash',
];

/** Logs events in Firebase Analytics, where a tag manager picks them up. */
export class GtmHelperV2 {
  enabled = false;

  dispatch({ event, eventLabel, parameters, meta }: TagManagerEvent): void {
    if (!this.enabled) return;
    const state = getState();
    const authFlow = selectStaticAuthFlow(state);
    if (!authFlow || !selectAppState(state)) {
      getLogger().error(new AppError('Trying to dispatch GTM event while app is not ready', 'GTMError'));
      return;
    }

    const payload = {
      ...stringifyNestedObjects(parameters),
      event,
      eventLabel,
      market: selectAppLang(state),
      clientId: ClientId.get(),
      clientSessionId: getClientSessionId(),
      loginFlow: authFlow.login,
      registrationFlow: authFlow.registration,
      environment: BuildEnv.env,
      meta: stringifyMeta(meta),
      ...(BuildEnv.predefinedEnv === 'staging' && { debug_event: true }),
    };
    firebaseController.logEvent(event, adjustPayloadKeysLimit(serializeParameters(payload)));
  }

  identifyUser(user: TrackingUserInfo): void {
    try {
      const { userId, userEmail, userPhoneNumberPrefix, userPhoneNumber, userSessionId } = user;
      const parameters = {
        userIdHash: hashIfSet(userId),
        userEmailHash: normalizeAndHashEmail(userEmail),
        userPhoneNumberPrefix,
        userPhoneNumberE164Hash: normalizeAndHashPhoneNumberE164(userPhoneNumberPrefix, userPhoneNumber),
        userSessionId: hashIfSet(userSessionId),
      };
      firebaseController.setUserProperties({ userId });
      this.dispatch({ event: Event.SiteEvent, eventLabel: EventSiteEventLabel.LoggedIn, parameters });
    } catch (failure) {
      getLogger().error(new AppError('[GTM] Failed to identify user', 'GTMIdentifyUserError', failure));
    }
  }

  flushSession(): void {
    firebaseController.setUserProperties(Object.fromEntries(PLAYER_PROPERTIES.map((name) => [name, 'null'])));
  }
}

export const gtmHelper = new GtmHelperV2();
