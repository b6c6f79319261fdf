import type { BuildSettings } from './types';

/** The server that hands out the page writes the settings into it. */
export const buildSettings: BuildSettings = JSON.parse(
  document.getElementById('build-settings')?.textContent ?? 'null',
);
