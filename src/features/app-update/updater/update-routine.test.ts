import { zipSync } from 'fflate';
import { files } from '#/platform/files';
import { writeFile } from '#/platform/files/index.web';
import type { Download } from '#/platform/files/types';
import { packages } from '#/platform/packages';
import { resetUpdates, runUpdate, UPDATES_DIR } from './update-routine';

const apk = new TextEncoder().encode('the package');
const foreignDigest = 'f'.repeat(64);
const install = jest.spyOn(packages, 'install');
const hasOwnCertificates = jest.spyOn(packages, 'hasOwnCertificates');

interface Case {
  content?: Uint8Array;
  method?: '.zip' | '.apk';
  status?: number;
  headers?: Record<string, string>;
  expectedDigest?: string;
  isWanted?: () => boolean;
}

/** Runs an attempt whose download ends as given; tells why it failed. */
async function attempt({
  content = apk,
  method = '.apk',
  status = 200,
  headers = {},
  expectedDigest,
  isWanted = () => true,
}: Case) {
  const uri = `${UPDATES_DIR}update${method}`;
  jest.spyOn(files, 'download').mockReturnValue({
    async run() {
      writeFile(uri, new Uint8Array(content));
      return { uri, status, headers };
    },
  } as Download);
  writeFile('memory:///published', new Uint8Array(apk));
  const order = {
    downloadFileUri: uri,
    downloadUriAbsolute: 'https://zevlora.example/app',
    expectedDigest: expectedDigest ?? (await packages.digest('memory:///published')),
    downloadProgressCallback: () => {},
    isWanted,
  };
  return runUpdate(order).then(
    () => 'installed',
    ({ reason }) => reason,
  );
}

const archive = (entries: Record<string, Uint8Array>) =>
  ({ method: '.zip', content: zipSync(entries) }) as const;

beforeEach(async () => {
  await resetUpdates();
  install.mockReset().mockResolvedValue('installed');
  hasOwnCertificates.mockReset().mockResolvedValue(true);
});

test('installs the published package, also out of an archive, never one that was left there', async () => {
  expect(await attempt({})).toBe('installed');
  writeFile(`${UPDATES_DIR}unzipped/a-old.apk`, new Uint8Array([1]));
  expect(await attempt(archive({ 'new.apk': apk }))).toBe('installed');
  expect(install).toHaveBeenLastCalledWith(`${UPDATES_DIR}unzipped/new.apk`);
});

test.each<[string, Case, string]>([
  ['a missing file', { status: 404 }, 'Network'],
  ['an empty answer', { headers: { 'content-length': '0' } }, 'Network'],
  ['a broken archive', { method: '.zip' }, 'Unknown'],
  ['an archive that leads out of its folder', archive({ 'a.apk': apk, '../x.apk': apk }), 'Unknown'],
  ['a package inside a folder', archive({ 'folder/a.apk': apk }), 'MissedFile'],
  ['another digest', { expectedDigest: foreignDigest }, 'Unknown'],
  ['no published digest', { expectedDigest: '' }, 'Unknown'],
])('%s never reaches the installer', async (_, given, reason) => {
  expect(await attempt(given)).toBe(reason);
  expect(install).not.toHaveBeenCalled();
  expect(await files.listDirectory('memory:///cache/')).not.toContain('x.apk');
});

test('a package of foreign makers is deleted', async () => {
  hasOwnCertificates.mockResolvedValue(false);
  expect(await attempt({})).toBe('Unknown');
  expect(install).not.toHaveBeenCalled();
  expect(await files.listDirectory(UPDATES_DIR)).toEqual([]);
});

test('the installer opens for nobody who has left, and at once for who comes back', async () => {
  const isWanted = jest.fn(() => false).mockReturnValueOnce(true);
  expect(await attempt({ ...archive({ 'new.apk': apk }), isWanted })).toBe('Paused');
  expect(install).not.toHaveBeenCalled();
  // Another download would fail.
  expect(await attempt({ status: 404 })).toBe('installed');
});

test('an attempt waits for the one before it, whose files it would share', async () => {
  const first = attempt({ expectedDigest: foreignDigest });
  const second = attempt({});
  expect(await Promise.all([first, second])).toEqual(['Unknown', 'installed']);
});

test('a player may change their mind in the installer', async () => {
  install.mockResolvedValue('canceled');
  expect(await attempt({})).toBe('Canceled');
});
