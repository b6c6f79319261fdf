import { reloadAppAsync } from 'expo';

/** Loads the scripts anew, from the entry on. */
export const restartApp = (): Promise<void> => reloadAppAsync();
