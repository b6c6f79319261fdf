type Listener = (error: unknown, isFatal: boolean) => void;

export const onUnhandledError = (listener: Listener): void =>
  window.addEventListener('error', ({ error, message }) => listener(error ?? message, false));
