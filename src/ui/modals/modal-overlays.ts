import type { ComponentType } from 'react';

/**
 * Overlays that belong to features (the jackpots' opt-in and win animation). Every modal screen mounts a host
 * of each, so that what is raised while it is open appears above it. Filled in when the app starts.
 */
export const modalOverlays = new Map<string, ComponentType>();
