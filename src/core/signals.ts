import type { ReadonlySignal, Signal } from '@preact/signals-core';
import { useSyncExternalStore } from 'react';

/** Reads a signal in a component; a bare `.value` there would be read once and never again. */
export function useSignalValue<Value>(signal: ReadonlySignal<Value>): Value {
  return useSyncExternalStore(
    (onChange) => signal.subscribe(onChange),
    () => signal.peek(),
    () => signal.peek(),
  );
}

/** Sets a signal that a hook has handed out: React Compiler leaves out whoever assigns to it directly. */
export function setSignalValue<Value>(signal: Signal<Value>, value: Value): void {
  signal.value = value;
}
