import { requireNativeModule } from 'expo';

const browser = requireNativeModule<{ open(address: string): Promise<void> }>('Browser');

/** Shows a page in the phone's browser, also one of the website, whose links would come back to the app. */
export const openBrowser = (address: string): Promise<void> => browser.open(address);
