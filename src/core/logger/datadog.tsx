import type { ComponentType } from 'react';
import { BuildEnv } from '#/core/config/build-env';
import { buildSettings } from '#/platform/build-settings';
import { LogSinkProvider } from '#/platform/log-sink';
import type { LogSinkConfiguration, TrackingConsent } from '#/platform/log-sink/types';
import { getLogContext, isLogExcluded } from './log-context';
import { getLogger, setLogContext, setLogExclusion } from './logger';

export function getDatadogConfig(trackingConsent: TrackingConsent): LogSinkConfiguration | undefined {
  const { client_token, rum_application_id } = BuildEnv.appConfig.datadog ?? {};
  if (!client_token || !rum_application_id) return undefined;
  const { servicePrefix, firstPartyHost } = buildSettings.monitoring;
  return {
    clientToken: client_token,
    env: BuildEnv.env,
    site: 'EU1',
    service: [servicePrefix, BuildEnv.BRAND_LOWERCASE, 'android'].join('.'),
    trackingConsent,
    verbosity: 'info',
    userMonitoring: {
      applicationId: rum_application_id,
      trackInteractions: true,
      trackResources: true,
      trackErrors: true,
      nativeCrashReportEnabled: true,
      sessionSampleRate: 100,
      trackBackgroundEvents: false,
      firstPartyHosts: [firstPartyHost],
    },
  };
}

export function onDatadogInitialization(): void {
  setLogExclusion(isLogExcluded);
  setLogContext(getLogContext);
  const logger = getLogger();
  logger.enableDatadog();
  logger.info('Datadog SDK has started');
}

/** Starts monitoring with the root component; a deployment without its keys runs unmonitored. */
export function withDatadogLogger<Props extends object>(
  Component: ComponentType<Props>,
): ComponentType<Props> {
  const configuration = getDatadogConfig('granted');
  if (!configuration) return Component;
  return (props) => (
    <LogSinkProvider configuration={configuration} onInitialization={onDatadogInitialization}>
      <Component {...props} />
    </LogSinkProvider>
  );
}
