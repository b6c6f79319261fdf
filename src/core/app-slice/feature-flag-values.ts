import satisfies from 'semver/functions/satisfies';
import type { FeatureFlag } from '#/constants/feature-flags';
import { BuildEnv } from '#/core/config/build-env';
import type { VersionSwitch } from './types';

export type FeatureFlagValues = Partial<Record<FeatureFlag, boolean>>;

/**
 * A switch is on by itself, or for a range of app versions that holds this one. An emptied text is off, though as a
 * range it holds every version.
 */
export function isSwitchedOn(value: unknown): boolean {
  if (typeof value !== 'string') return (typeof value === 'boolean' || typeof value === 'number') && !!value;
  if (value === 'true' || value === 'false') return value === 'true';
  return value.trim() !== '' && satisfies(BuildEnv.appVersion, value);
}

export function transformFeatureFlags(
  flags: Record<string, VersionSwitch> | undefined,
): FeatureFlagValues | undefined {
  const values = Object.entries(flags ?? {}).map(([flag, value]) => [flag, isSwitchedOn(value)]);
  return values.length > 0 ? Object.fromEntries(values) : undefined;
}
