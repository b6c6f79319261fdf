import { type ComponentType, useEffect } from 'react';
import { AppError } from '#/core/errors/app-error';
import { AppEventsList, eventManager } from '#/core/events/event-manager';
import { getLogger } from '#/core/logger/logger';

const DELAY = 2000;

/** Whoever has just got their money out of this screen may be asked to rate the app. */
export const withInAppReviewListener = <Props extends object>(Screen: ComponentType<Props>) =>
  function ReviewedScreen(props: Props) {
    useEffect(() => {
      let timer: ReturnType<typeof setTimeout>;
      const stop = eventManager.on(AppEventsList.afterCashierTransactionCompleted, (event) => {
        if (event?.method !== 'withdrawal' || event.payload?.successful !== true) return;
        clearTimeout(timer);
        timer = setTimeout(askForReview, DELAY);
      });
      return () => {
        stop();
        clearTimeout(timer);
      };
    }, []);
    return <Screen {...props} />;
  };

async function askForReview(): Promise<void> {
  try {
    const { requestCustomReview } = await import('./in-app-review');
    await requestCustomReview();
  } catch (failure) {
    getLogger().error(
      new AppError('[InAppReview] - Failed to request app review', 'AppReviewError', failure),
    );
  }
}
