import { EventSiteEventLabel } from '#/constants/tracking';
import type { LogoutOptions } from '#/core/services';
import { trackingEventsManager } from '../events-manager';
import type { Meta, SiteEventParams, ViewChangeEventParams } from '../records';

const dispatchSiteEvent = (label: EventSiteEventLabel, params: SiteEventParams = {}) =>
  trackingEventsManager.dispatchSiteEvent(label, params);

export const dispatchTrackingSiteEventAppReady = () => dispatchSiteEvent('AppReady');

export const dispatchTrackingSiteEventAuthRestored = () => dispatchSiteEvent('AuthRestored');

export const dispatchTrackingSiteEventLoggedIn = ({ autoLogin = false, source = '' } = {}) =>
  dispatchSiteEvent('LoggedIn', { meta: { autoLogin, source } });

export const dispatchTrackingSiteEventLoggedOut = ({ reason = 'manual' }: LogoutOptions = {}) =>
  dispatchSiteEvent(
    reason === 'sessionExpired' ? EventSiteEventLabel.SessionExpired : EventSiteEventLabel.LoggedOut,
  );

export const dispatchFlushTrackingSession = () => trackingEventsManager.flushSession();

export const dispatchTrackingSiteEventRegistration = (params: SiteEventParams) =>
  dispatchSiteEvent('Registration', params);

export const dispatchTrackingSiteEventElementPresented = (params: SiteEventParams) =>
  dispatchSiteEvent('ElementPresented', params);

export const dispatchTrackingGeoLocsPermission = (consent: unknown) =>
  dispatchSiteEvent('GeoLocsPermission', { meta: { consent } });

export const dispatchTrackingGeoLocsSessionInfo = ({ status }: { status: string }) =>
  dispatchSiteEvent('GeoLocsSession', { meta: { status } });

export const dispatchTrackingMissingProfileInfo = (meta: Meta) =>
  dispatchSiteEvent('MissingProfileInfo', { meta });

export const dispatchTrackingBrite3rdPartyPageShown = () => dispatchSiteEvent('Brite3rdPartyPageShown');

export const dispatchTrackingEventViewChange = (params: ViewChangeEventParams) =>
  trackingEventsManager.dispatchViewChange(params);
