type Listener = (error: unknown, isFatal: boolean) => void;

/** Takes the place of the system's own handler, which would end the app. */
export const onUnhandledError = (listener: Listener): void =>
  ErrorUtils.setGlobalHandler((error, isFatal) => listener(error, isFatal ?? false));
