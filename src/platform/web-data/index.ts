import { requireNativeModule } from 'expo';

const webViews = requireNativeModule<{ clearData(): Promise<void> }>('WebViews');

/** Ends what all pages inside the app have kept: cookies and their storage. */
export const clearWebData = (): Promise<void> => webViews.clearData();
