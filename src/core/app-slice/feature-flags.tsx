import type { ComponentType } from 'react';
import type { FeatureFlag } from '#/constants/feature-flags';
import { useAppSelector } from '#/core/store/hooks';
import { selectFeatureFlags } from './selectors';

/** Nothing until the mobile app configuration is loaded. */
export const useFeatureFlags = () => useAppSelector(selectFeatureFlags);

/** Renders the component only while the flag is on. */
export function withFeatureFlagCheck<Props extends object>(
  Component: ComponentType<Props>,
  flag: FeatureFlag,
) {
  return function FeatureFlagCheck(props: Props) {
    return useFeatureFlags()?.[flag] ? <Component {...props} /> : null;
  };
}
