import { createSelector } from '@reduxjs/toolkit';
import { appContext } from '#/core/app-context';
import { selectAppState } from '#/core/app-slice/selectors';
import { selectIsLoggedIn } from '#/core/auth/selectors';
import { BuildEnv } from '#/core/config/build-env';
import { APP_DISTRIBUTOR } from '#/core/config/distributor';
import { normalizeDataForLogger } from '#/core/errors/redaction';
import { selectAppLang, selectLegislation } from '#/core/localisation/selectors';
import { selectUserProfile } from '#/core/player/selectors';
import { selectCountryByIp } from '#/core/remote-config/selectors';
import { service } from '#/core/services';
import { selectMobileAppLoggerConfig } from '#/core/static-config/selectors';
import { ClientId } from '#/core/storage/client-id';
import { MMKVEncryptedStorage } from '#/core/storage/stores';
import { peekState } from '#/core/store/store';
import { isOTA } from '#/platform/device';
import type { LogLevel } from './logger';

export type LogContext = ReturnType<typeof describe>;

/** The block that goes with every log record; empty while there is no store, which logs while it is created. */
export function getLogContext(): Partial<LogContext> {
  const state = peekState();
  return state ? describe(state) : {};
}

function describe(state: NonNullable<ReturnType<typeof peekState>>) {
  const profile = selectUserProfile(state);
  return {
    apiHost: BuildEnv.appConfig.host,
    brandDomain: appContext.brandDomain,
    lang: selectAppLang(state),
    userId: profile?.ecrExternalID,
    userFootprint: appContext.userFootprint,
    lastKnownEcrExternalId: MMKVEncryptedStorage.getString('last_known_user_ecr_external_id'),
    country: selectCountryByIp(state),
    clientId: ClientId.get(),
    occurred: new Date().toISOString(),
    isLoggedIn: selectIsLoggedIn(state),
    legislation: selectLegislation(state),
    registrationCountry: profile?.countryCode ?? 'unavailable',
    isOTA,
    appVersion: BuildEnv.appVersion,
    appState: selectLoggableAppState(state),
    msClarityContext: service('msClarityContext')?.get(),
    firebaseContext: service('firebaseContext')?.get(),
    appDistributor: APP_DISTRIBUTOR,
  };
}

/** Links and redirections can carry tokens in their parameters. */
const selectLoggableAppState = createSelector([selectAppState], (app) =>
  normalizeDataForLogger({ ...app, initialDeeplinkingUrl: app.initialDeeplinkingUrl?.split('?')[0] }),
);

/** The mobile app configuration names texts whose messages are not worth sending. */
export function isLogExcluded(message: string | undefined, level: LogLevel | undefined): boolean {
  const state = peekState();
  if (!message || !level || !state) return false;
  const exceptions = selectMobileAppLoggerConfig(state)?.log_exceptions?.[level];
  return exceptions?.some((text) => message.includes(text)) ?? false;
}
