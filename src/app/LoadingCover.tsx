/*
 * Shows the loading screen for as long as the shared loading signal is true, then leaves its
 * removal to the exit animation, which gets a delay and the touch setting.
 */
import { LOADING_SCREEN_EXITING_ANIMATION_DELAY } from '#/constants/animations';
import { useSignalValue } from '#/core/signals';
import { withExitingAnimation } from '#/ui/animations/with-animation';
import { LoadingScreen } from './LoadingScreen';
import { isLoadingSignal } from './loading-progress';

// A touch already goes to what shines through.
const leaving = { delay: LOADING_SCREEN_EXITING_ANIMATION_DELAY, pointerEvents: 'box-none' } as const;

export function LoadingCover() {
  const isLoading = useSignalValue(isLoadingSignal);
  return withExitingAnimation(isLoading && <LoadingScreen />, leaving);
}
