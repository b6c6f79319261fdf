import { useRef } from 'react';
import { withFeatureFlagCheck } from '#/core/app-slice/feature-flags';
import { selectIsLoggedIn } from '#/core/auth/selectors';
import { useAfterStart } from '#/core/navigation/after-start';
import { RootNavigation } from '#/core/navigation/root-navigation';
import { selectUserProfile } from '#/core/player/selectors';
import { useAppSelector } from '#/core/store/hooks';

/** Asks players once a run to look through their details, where the operator wants it. */
function ConfirmDetailsChecker() {
  const profile = useAppSelector((state) => (selectIsLoggedIn(state) ? selectUserProfile(state) : undefined));
  const player = profile?.profileAcknowledgementRecommended ? profile.ecrExternalID : undefined;
  const askedPlayer = useRef<string>(undefined);
  useAfterStart('details', Boolean(player), () => {
    if (askedPlayer.current === player) return;
    askedPlayer.current = player;
    RootNavigation.navigate('ConfirmDetailsModal');
  });
  return null;
}

export const ConfirmDetailsCheckerWithFeatureFlagCheck = withFeatureFlagCheck(
  ConfirmDetailsChecker,
  'confirm_user_details_screen',
);
