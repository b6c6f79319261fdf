import gt from 'semver/functions/gt';
import valid from 'semver/functions/valid';
import { BuildEnv } from '#/core/config/build-env';
import { isSwitchedOn } from './feature-flag-values';
import type { VersionSwitch } from './types';

const { appVersion, BRAND_LOWERCASE } = BuildEnv;

/** A text that is no version is never newer. */
export const isNewerVersion = (version: string | undefined): boolean =>
  Boolean(valid(version)) && gt(version ?? '', appVersion);

/** Screens that the operator puts up from afar name the brand they are for. */
export const isOnForThisApp = ({ tenant, enabled }: { tenant?: string; enabled?: VersionSwitch } = {}) =>
  tenant === BRAND_LOWERCASE && isSwitchedOn(enabled);
