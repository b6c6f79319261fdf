import type { SystemBarsProps } from './types';

/** A page has no say in the browser's bars. */
export const SystemBars = (_: SystemBarsProps) => null;
