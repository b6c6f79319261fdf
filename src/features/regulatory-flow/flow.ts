import { addUserTags } from '#/api/player/add-user-tags';
import { getProfileAfresh } from '#/api/player/change-profile';
import { CUSTOM_FLOW_STEPS_MAP, type CustomFlowStep } from '#/constants/regulatory-steps';
import { selectPendingRegulatorySteps } from '#/core/auth/selectors';
import { setPendingRegulatorySteps } from '#/core/auth/slice';
import { isModalOpen, whenClosed } from '#/core/navigation/open-modals';
import { RootNavigation } from '#/core/navigation/root-navigation';
import { selectLimitsNotificationTimeOutMs } from '#/core/remote-config/selectors';
import { provideService, service } from '#/core/services';
import { getState, getStore } from '#/core/store/store';
import { Toast } from '#/core/toast';
import { translateServed } from '#/core/translation/i18n';
import { sleep } from '#/core/utils/timing';
import { LoadingOverlay } from '#/ui/modals/LoadingOverlay';
import { closeModal } from '#/ui/outside-pages/use-guarded-leave';

const NOTICE_DURATION = 7000;
const NOTICE_DELAY = 300;

const pendingSteps = () => selectPendingRegulatorySteps(getState());
const isScreen = ({ representation }: CustomFlowStep) => representation === 'modal';

/** Takes the step off the player's list, which decides what is shown next. */
export function finishStep(stepName: string): void {
  const steps = pendingSteps().filter((step) => step.stepName !== stepName);
  getStore().dispatch(setPendingRegulatorySteps(steps));
}

/**
 * Finds out what is still to do after the document check, whose verdict may bring a step. While the check itself is
 * due, the player is let out to where they can begin it again.
 */
export async function refreshSteps(): Promise<void> {
  await findSteps();
  const next = pendingSteps().find(isScreen);
  if (next?.stepName === CUSTOM_FLOW_STEPS_MAP.ocrCheckStep.stepName) closeModal('CustomFlowModal');
  else if (next) RootNavigation.navigate('CustomFlowModal');
}

/** For a player who was kept out: a verdict that could not be read at first may be known by now. */
export async function resumeSteps(): Promise<void> {
  await findSteps();
  if (pendingSteps().some(isScreen)) RootNavigation.navigate('CustomFlowModal');
}

/** For a step that could not be shown: what it is made of may be had by now, or somebody has passed it for the player. */
export async function reviewSteps(): Promise<void> {
  await LoadingOverlay.during(getProfileAfresh());
  await findSteps();
}

const findSteps = () =>
  LoadingOverlay.during(Promise.resolve(service('playerObligations')?.hasPendingRegulatorySteps()));

let latestRun = 0;

/**
 * Leads the player through the pending steps and ends when none is left: first those with a screen of their own, then
 * the one that a notice offers. A logout or a new start begins anew.
 */
export async function onInitiateFirstCustomFlowStep(onPutOff?: () => void): Promise<void> {
  const run = ++latestRun;
  if (pendingSteps().some(isScreen)) {
    // A slow start may have opened it ahead, and a page may lie above it by now.
    if (!isModalOpen('CustomFlowModal')) RootNavigation.navigate('CustomFlowModal');
    flowClosed().then(() => run === latestRun && pendingSteps().some(isScreen) && onPutOff?.());
    await screensPassed();
    await flowClosed();
  }
  const [step] = pendingSteps();
  if (!step || run !== latestRun) return;

  const isWanted = await offer(step);
  if (run !== latestRun || !pendingSteps().includes(step)) return;
  addUserTags(step.componentTags ?? []);
  if (isWanted) {
    RootNavigation.navigate('CustomFlowModal');
    await flowClosed();
  }
  if (run === latestRun) finishStep(step.stepName);
}

const flowClosed = () => new Promise<void>((resolve) => whenClosed(resolve, 'CustomFlowModal'));

/** However often the player closes the document check, it stays due. */
const screensPassed = () =>
  new Promise<void>((resolve) => {
    const stop = getStore().subscribe(() => {
      if (pendingSteps().some(isScreen)) return;
      stop();
      resolve();
    });
  });

/** True when the player presses the notice. Another notice may take its place without a word, so time ends it too. */
function offer({ notificationTitle }: CustomFlowStep): Promise<boolean> {
  const duration = selectLimitsNotificationTimeOutMs(getState()) ?? NOTICE_DURATION;
  return new Promise((resolve) => {
    Toast.show({
      type: 'LIGHT',
      position: 'bottom',
      title: translateServed(notificationTitle),
      duration,
      delay: NOTICE_DELAY,
      onPress: () => resolve(true),
      onClose: () => resolve(false),
    });
    sleep(NOTICE_DELAY + duration).then(() => resolve(false));
  });
}

/** Lets the start lead here whoever still owes something. */
export function startRegulatoryFlow(): void {
  provideService('regulatoryFlow', { onInitiateFirstCustomFlowStep });
}
