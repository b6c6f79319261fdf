import { selectFeatureFlags } from '#/core/app-slice/selectors';
import { getState } from '#/core/store/store';

/** The warning about responsible gambling stands on one of two places, as the operator's switches say. */
export function checkShouldDisplayRgWarningMessage(placement: 'postLogin' | 'welcome'): boolean {
  const { show_rg_warning_message, rg_warning_placement_post_login } = selectFeatureFlags(getState()) ?? {};
  return (
    Boolean(show_rg_warning_message) &&
    Boolean(rg_warning_placement_post_login) === (placement === 'postLogin')
  );
}
