import { selectFeatureFlags } from '#/core/app-slice/selectors';
import { selectIsLoggedIn } from '#/core/auth/selectors';
import { selectUserProfile } from '#/core/player/selectors';
import { getState } from '#/core/store/store';

let askedPlayer: string | undefined;

/** Whether the player is to look through their details now: once a run, where the operator wants it. */
export function areDetailsDue(): boolean {
  const state = getState();
  const profile = selectIsLoggedIn(state) ? selectUserProfile(state) : undefined;
  const isWanted =
    selectFeatureFlags(state)?.confirm_user_details_screen && profile?.profileAcknowledgementRecommended;
  if (!isWanted || askedPlayer === profile.ecrExternalID) return false;
  askedPlayer = profile.ecrExternalID;
  return true;
}

/** Logging out is no way past the question. */
export function askAgainAtNextLogin(): void {
  askedPlayer = undefined;
}
