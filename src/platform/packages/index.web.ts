import { unzipSync, zipSync } from 'fflate';
import { files, readFile, writeFile } from '#/platform/files/index.web';
import { record } from '#/platform/record';
import type { Packages } from './types';

/** A browser reads archives and digests; it has no installer and knows no certificates of packages. */
export const packages: Packages = {
  async pack(directory, archive) {
    const names = await files.listDirectory(directory);
    const entries = names.map((name) => [name, readFile(directory + name)]);
    writeFile(archive, new Uint8Array(zipSync(Object.fromEntries(entries))));
  },
  async unpack(archive, directory) {
    const entries = Object.entries(unzipSync(readFile(archive)));
    if (entries.some(([name]) => /^\/|\\|(^|\/)\.\.(\/|$)/.test(name))) {
      throw new Error('An entry leads out of the folder');
    }
    for (const [name, content] of entries) writeFile(directory + name, new Uint8Array(content));
  },
  async digest(file) {
    const digest = new Uint8Array(await crypto.subtle.digest('SHA-256', readFile(file)));
    return [...digest].map((byte) => byte.toString(16).padStart(2, '0')).join('');
  },
  async hasOwnCertificates(packageFile) {
    record('packages', 'hasOwnCertificates', { packageFile });
    return true;
  },
  getContentUri: async (file) => file,
  async install(contentUri) {
    record('packages', 'install', { contentUri, bytes: readFile(contentUri).length });
    return 'installed';
  },
};
