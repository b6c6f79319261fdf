import { normalizeDataForLogger, onRedactionFailure } from '#/core/errors/redaction';
import { logSink } from '#/platform/log-sink';

export const LogLevelEnum = { Debug: 'debug', Info: 'info', Warn: 'warn', Error: 'error' } as const;
export type LogLevel = (typeof LogLevelEnum)[keyof typeof LogLevelEnum];

type Metadata = Record<string, unknown>;
type LogExclusion = (message: string | undefined, level: LogLevel) => boolean;
/** What the logger itself reads of the context block that goes with every record. */
type LogContextProvider = () => { userId?: string; clientId?: string };

let isExcluded: LogExclusion = () => false;
let getContext: LogContextProvider = () => ({});

/** Both read the store, and the store logs: they are plugged in when the sink opens. */
export function setLogExclusion(exclusion: LogExclusion): void {
  isExcluded = exclusion;
}

export function setLogContext(provider: LogContextProvider): void {
  getContext = provider;
}

/** Whoever logs is in trouble enough: what the logger itself fails at never reaches them. */
function attempt<Value>(run: () => Value, otherwise: Value): Value {
  try {
    return run();
  } catch {
    return otherwise;
  }
}

const isLeftOut = (message: string, level: LogLevel) => attempt(() => isExcluded(message, level), false);

/** Every operation works on its own, taken out of the record. Before the sink is on, records are dropped. */
export function createLogger() {
  let isDatadogEnabled = false;
  const sentOnce = new Set<string>();
  const waiting: (() => void)[] = [];

  function send(metadata: Metadata, write: (scope: { context: object }) => void): void {
    if (!isDatadogEnabled) return;
    const context = attempt(getContext, {});
    attempt(() => {
      const { userId, clientId } = context;
      logSink.setUser(userId || clientId || '', { clientId });
      logSink.addAttributes({ meta: normalizeDataForLogger(metadata) });
      write({ context });
    }, undefined);
  }

  function error(value: Error | null | undefined, metadata: Metadata = {}): void {
    if (!value || isLeftOut(value.message, LogLevelEnum.Error)) return;
    send(metadata, (scope) => {
      const fields = normalizeDataForLogger({ cause: value.cause, ...value });
      logSink.error(
        value.message,
        { kind: value.name, message: value.message, stack: value.stack },
        { ...scope, error: JSON.stringify(fields), cause: fields.cause },
      );
    });
  }

  function log(message: string, metadata: Metadata = {}, level: 'log' | 'info' | 'debug' = 'log'): void {
    send(metadata, (scope) => logSink[level === 'info' ? 'info' : 'debug'](message, scope));
  }

  function warn(message: string, metadata: Metadata = {}): void {
    if (!isLeftOut(message, LogLevelEnum.Warn)) send(metadata, (scope) => logSink.warn(message, scope));
  }

  function info(message: string, metadata: Metadata = {}): void {
    if (!isLeftOut(message, LogLevelEnum.Info)) log(message, metadata, 'info');
  }

  function debug(message: string, metadata: Metadata = {}): void {
    if (!isLeftOut(message, LogLevelEnum.Debug)) log(message, metadata, 'debug');
  }

  /** Nothing counts as sent while the sink is off: a failure of the start is then reported the next time. */
  function sendOnce(key: string | undefined, send: () => void) {
    if (key && sentOnce.has(key)) return;
    send();
    if (key && isDatadogEnabled) sentOnce.add(key);
  }

  const once =
    (name: string, write: typeof warn) =>
    (message: string, metadata: Metadata = {}) => {
      let key: string;
      try {
        key = JSON.stringify([message, metadata]);
      } catch (failure) {
        error(new Error(`Could not ${name}`), { error: failure });
        return;
      }
      sendOnce(message && key, () => write(message, metadata));
    };

  return {
    error,
    errorOnce: (value: Error | null | undefined, metadata?: Metadata) =>
      sendOnce(value?.message, () => error(value, metadata)),
    warn,
    warnOnce: once('warnOnce', warn),
    info,
    infoOnce: once('infoOnce', info),
    debug,
    debugOnce: once('debugOnce', debug),
    log,
    enableDatadog() {
      isDatadogEnabled = true;
      for (const write of waiting.splice(0)) write();
    },
    /** For what must not be dropped although the sink is not on yet. */
    onceEnabled(write: () => void) {
      if (isDatadogEnabled) write();
      else waiting.push(write);
    },
  };
}

const logger = createLogger();

export const Logger = { instance: () => logger };
export const getLogger = Logger.instance;

onRedactionFailure((message, error) => logger.error(new Error(message), { error }));
