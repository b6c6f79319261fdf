import { useEffect, useRef, useState } from 'react';
import { withFeatureFlagCheck } from '#/core/app-slice/feature-flags';
import { selectAppStatus } from '#/core/app-slice/selectors';
import { selectIsLoggedIn } from '#/core/auth/selectors';
import { EventBusEvents, eventBus } from '#/core/events/event-bus';
import { isModalOpen, whenClosed } from '#/core/navigation/open-modals';
import { RootNavigation } from '#/core/navigation/root-navigation';
import { selectUserProfile } from '#/core/player/selectors';
import { useSignalValue } from '#/core/signals';
import { useAppSelector } from '#/core/store/hooks';
import { isUpdateOfferedSignal } from '#/features/app-update/entry';

/** Whatever else waits for its turn comes first. */
const PATIENCE = 1000;

/** Asks players once a run to look through their details, where the operator wants it and nothing else is open. */
function ConfirmDetailsChecker() {
  const isReady = useAppSelector((state) => selectIsLoggedIn(state) && selectAppStatus(state) === 'READY');
  const profile = useAppSelector(selectUserProfile);
  const isUpdateOffered = useSignalValue(isUpdateOfferedSignal);
  const [isLedOn, setIsLedOn] = useState(false);
  const askedPlayer = useRef<string>(undefined);

  useEffect(() => {
    const onCompleted = () => setIsLedOn(true);
    eventBus.on(EventBusEvents.InitialRedirectionsCompleted, onCompleted);
    return () => eventBus.off(EventBusEvents.InitialRedirectionsCompleted, onCompleted);
  }, []);

  // The next login leads its player on anew.
  useEffect(() => {
    if (!isReady) setIsLedOn(false);
  }, [isReady]);

  const player = profile?.profileAcknowledgementRecommended ? profile.ecrExternalID : undefined;
  const isDue = isReady && isLedOn && !isUpdateOffered;
  useEffect(() => {
    if (!isDue || !player || askedPlayer.current === player) return;
    return whenLeftInPeace(() => {
      askedPlayer.current = player;
      RootNavigation.navigate('ConfirmDetailsModal');
    });
  }, [isDue, player]);

  return null;
}

export const ConfirmDetailsCheckerWithFeatureFlagCheck = withFeatureFlagCheck(
  ConfirmDetailsChecker,
  'confirm_user_details_screen',
);

/** Runs when nothing has lain above the tabs for a while; returns the canceller. */
function whenLeftInPeace(run: () => void): () => void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let stop: () => void;
  const wait = () => {
    stop = whenClosed(() => {
      timer = setTimeout(() => (isModalOpen() ? wait() : run()), PATIENCE);
    });
  };
  wait();
  return () => {
    clearTimeout(timer);
    stop();
  };
}
