import { normalizeDataForLogger } from './redaction';

/** The error value of the whole app. The name is its kind; the cause is kept without secrets. */
export class AppError extends Error {
  constructor(message: string, name = 'AppError', cause?: unknown) {
    super(message);
    this.name = name;
    if (typeof cause === 'string') this.cause = cause;
    else if (typeof cause === 'object') {
      this.cause = normalizeDataForLogger(cause instanceof Error ? { error: cause } : cause);
    }
    Error.captureStackTrace?.(this, new.target);
  }
}

export class CashierError extends AppError {
  constructor(message: string, cause?: unknown) {
    super(message, 'CashierError', cause);
  }
}
