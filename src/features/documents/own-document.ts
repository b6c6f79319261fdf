import { applicationId } from '#/platform/device';
import { files } from '#/platform/files';

/**
 * Whether an address names a document of the app's own, or one that another app has handed to it. Whatever else the
 * app keeps is not for other apps, under neither kind of address.
 */
export function isOwnDocument(address: string): boolean {
  try {
    const path = decodeURIComponent(address);
    if (/^content:\/\//i.test(path)) return !path.toLowerCase().includes(applicationId);
    const isWithin = [files.cacheDirectory, files.documentDirectory].some(
      (directory) => directory && path.startsWith(decodeURIComponent(directory)),
    );
    return isWithin && /^[^?#]+\.pdf$/i.test(path) && !path.split(/[\\/]/).includes('..');
  } catch {
    return false;
  }
}
