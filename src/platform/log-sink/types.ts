import type { ReactNode } from 'react';

type Attributes = Record<string, unknown>;

export interface LogSink {
  error(
    message: string,
    error: { kind: string; message: string; stack: string | undefined },
    attributes: Attributes,
  ): void;
  warn(message: string, attributes: Attributes): void;
  info(message: string, attributes: Attributes): void;
  debug(message: string, attributes: Attributes): void;
  setUser(id: string, extraInfo: Attributes): void;
  /** They stay on all later records until replaced. */
  addAttributes(attributes: Attributes): void;
  /** Ends the view before it. */
  startView(key: string, name: string): void;
}

export type TrackingConsent = 'granted' | 'not_granted' | 'pending';

export interface LogSinkConfiguration {
  clientToken: string;
  env: string;
  site: string;
  service: string;
  trackingConsent: TrackingConsent;
  verbosity: 'info';
  userMonitoring: {
    applicationId: string;
    trackInteractions: boolean;
    trackResources: boolean;
    trackErrors: boolean;
    nativeCrashReportEnabled: boolean;
    sessionSampleRate: number;
    trackBackgroundEvents: boolean;
    /** Requests to these hosts carry Datadog's trace headers. */
    firstPartyHosts: string[];
  };
}

export interface LogSinkProviderProps {
  configuration: LogSinkConfiguration;
  onInitialization: () => void;
  children: ReactNode;
}
