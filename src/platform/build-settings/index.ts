import { requireNativeModule } from 'expo';
import type { BuildSettings } from './types';

/** The configuration that lies in the package. */
const { manifest } = requireNativeModule<{ manifest: string }>('ExponentConstants');

/** An update of the scripts brings no settings: it runs with those of the package that it was made for. */
export const buildSettings: BuildSettings = JSON.parse(manifest).extra.build;
