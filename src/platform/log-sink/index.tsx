import {
  DatadogProvider,
  DatadogProviderConfiguration,
  DdLogs,
  DdRum,
  DdSdkReactNative,
  PropagatorType,
  SdkVerbosity,
  TrackingConsent,
} from '@datadog/mobile-react-native';
import type { LogSink, LogSinkConfiguration, LogSinkProviderProps } from './types';

/** A record that cannot be delivered must not become an unhandled failure, which would be recorded in turn. */
const deliver = (sent: Promise<void>) => {
  sent.catch(() => {});
};

export const logSink: LogSink = {
  error: (message, error, attributes) =>
    deliver(DdLogs.error(message, error.kind, error.message, error.stack, attributes)),
  warn: (message, attributes) => deliver(DdLogs.warn(message, attributes)),
  info: (message, attributes) => deliver(DdLogs.info(message, attributes)),
  debug: (message, attributes) => deliver(DdLogs.debug(message, attributes)),
  setUser: (id, extraInfo) => deliver(DdSdkReactNative.setUserInfo({ id, extraInfo })),
  addAttributes: (attributes) => deliver(DdSdkReactNative.addAttributes(attributes)),
  startView: (key, name) => deliver(DdRum.startView(key, name)),
};

const CONSENT = {
  granted: TrackingConsent.GRANTED,
  not_granted: TrackingConsent.NOT_GRANTED,
  pending: TrackingConsent.PENDING,
};

function toDatadog(configuration: LogSinkConfiguration) {
  const { clientToken, env, site, service, trackingConsent, userMonitoring } = configuration;
  return new DatadogProviderConfiguration(clientToken, env, CONSENT[trackingConsent], {
    site,
    service,
    verbosity: SdkVerbosity.INFO,
    logsConfiguration: {},
    rumConfiguration: {
      ...userMonitoring,
      firstPartyHosts: userMonitoring.firstPartyHosts.map((match) => ({
        match,
        propagatorTypes: [PropagatorType.DATADOG],
      })),
    },
  });
}

export function LogSinkProvider({ configuration, onInitialization, children }: LogSinkProviderProps) {
  return (
    <DatadogProvider configuration={toDatadog(configuration)} onInitialization={onInitialization}>
      {children}
    </DatadogProvider>
  );
}
