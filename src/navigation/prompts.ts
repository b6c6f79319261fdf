import { selectAppStatus } from '#/core/app-slice/selectors';
import { whenClosed } from '#/core/navigation/open-modals';
import { whenNoPaymentIsOpen } from '#/core/navigation/open-payments';
import { navigateTo } from '#/core/navigation/root-navigation';
import { getState, getStore } from '#/core/store/store';

export type Prompt =
  | 'BottomSheetLanguageSelectionModal'
  | 'BottomSheetLoginModal'
  | 'BriteMissingInfoModal'
  | 'ConfirmDetailsModal'
  | 'CustomFlowModal'
  | 'TncAckModal'
  | 'VerifyProfileModal';

const isReady = () => selectAppStatus(getState()) === 'READY';

/**
 * For the steps after a start. Every login and logout leads to a new ready state with steps of its own, so those of the
 * last one end here: the promise then never settles.
 */
export function whileReady<Result>(step: () => Promise<Result> | undefined): Promise<Result | undefined> {
  return new Promise((resolve, reject) => {
    let isSameState = isReady();
    const stop = getStore().subscribe(() => {
      isSameState &&= isReady();
    });
    Promise.resolve(step())
      .finally(stop)
      .then(
        (result) => isSameState && resolve(result),
        (failure) => isSameState && reject(failure),
      );
  });
}

/** Opens what nobody asked for and ends when the player is through with it, so that no prompt lies on another. */
export async function prompt(screen: Prompt): Promise<void> {
  await whileReady(async () => {
    // A payment that has begun is not covered; the next one waits for this screen.
    await whenNoPaymentIsOpen();
    await navigateTo({ screen });
    await new Promise<void>((resolve) => whenClosed(resolve, screen));
  });
}
