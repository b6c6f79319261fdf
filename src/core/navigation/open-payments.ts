import { signal } from '@preact/signals-core';

/** The routes that show a payment page. What the app does by itself waits until there is none. */
export const openPaymentsSignal = signal<readonly string[]>([]);

export const isPaymentOpen = () => openPaymentsSignal.peek().length > 0;

/** Returns what ends it. */
export function beginPayment(routeKey: string): () => void {
  openPaymentsSignal.value = [...openPaymentsSignal.peek(), routeKey];
  return () => {
    openPaymentsSignal.value = openPaymentsSignal.peek().filter((key) => key !== routeKey);
  };
}

/** Resolves at once while nobody pays. */
export const whenNoPaymentIsOpen = (): Promise<void> =>
  new Promise((resolve) => {
    const stop = openPaymentsSignal.subscribe((open) => {
      if (open.length > 0) return;
      resolve();
      queueMicrotask(() => stop());
    });
  });
