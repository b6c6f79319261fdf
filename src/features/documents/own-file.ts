import { files } from '#/platform/files';

/** Whether an address names a file of the app's own, or one that another app has handed to it. */
export function isOwnFile(address: string): boolean {
  if (/^content:\/\//i.test(address)) return true;
  try {
    const path = decodeURIComponent(address);
    const isWithin = [files.cacheDirectory, files.documentDirectory].some(
      (directory) => directory && path.startsWith(decodeURIComponent(directory)),
    );
    return isWithin && !path.split(/[\\/?#]/).includes('..');
  } catch {
    return false;
  }
}
