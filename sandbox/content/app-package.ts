import { createHash } from 'node:crypto';
import { zipSync } from 'fflate';

/** Stands for the app's next release: as large as the download should take time, and nothing that could run. */
const apk = Buffer.alloc(2 * 1024 * 1024, 'Zevlora');

export const appPackage = {
  digest: createHash('sha256').update(apk).digest('hex'),
  files: new Map<string, Uint8Array>([
    ['Zevlora.apk', apk],
    ['Zevlora.zip', zipSync({ 'Zevlora.apk': apk }, { level: 0 })],
    ['broken.zip', Buffer.from('not an archive')],
  ]),
};
