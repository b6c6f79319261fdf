import { signal } from '@preact/signals-core';

/** Name of the innermost route now shown; empty when there is none. */
export const activeScreenSignal = signal('');
