import { useEffect, useEffectEvent } from 'react';
import { record } from '#/platform/record';
import type { LogSink, LogSinkProviderProps } from './types';

export const logSink: LogSink = {
  error: (message, error, attributes) => record('datadog', 'error', { message, error, attributes }),
  warn: (message, attributes) => record('datadog', 'warn', { message, attributes }),
  info: (message, attributes) => record('datadog', 'info', { message, attributes }),
  debug: (message, attributes) => record('datadog', 'debug', { message, attributes }),
  setUser: (id, extraInfo) => record('datadog', 'setUser', { id, extraInfo }),
  addAttributes: (attributes) => record('datadog', 'addAttributes', attributes),
  startView: (key, name) => record('datadog', 'startView', { key, name }),
};

export function LogSinkProvider({ configuration, onInitialization, children }: LogSinkProviderProps) {
  const initialize = useEffectEvent(() => {
    record('datadog', 'initialize', configuration);
    onInitialization();
  });
  useEffect(() => initialize(), []);
  return children;
}
