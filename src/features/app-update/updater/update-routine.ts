import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { sleep, voidFn } from '#/core/utils/timing';
import { files } from '#/platform/files';
import type { Download, DownloadOrder, DownloadResult, DownloadSnapshot } from '#/platform/files/types';
import { packages } from '#/platform/packages';

/** The ways to update, by what is downloaded: the package itself or an archive that holds it. */
export const UpdaterExtensions = { Zip: '.zip', Apk: '.apk' } as const;
export type UpdateMethod = (typeof UpdaterExtensions)[keyof typeof UpdaterExtensions];

export const UpdaterFailReasons = {
  Canceled: 'Canceled',
  Paused: 'Paused',
  Network: 'Network',
  Unknown: 'Unknown',
  MissedFile: 'MissedFile',
} as const;
type UpdaterFailReason = keyof typeof UpdaterFailReasons;

export class UpdateFailure extends Error {
  constructor(
    readonly reason: UpdaterFailReason,
    override readonly cause?: unknown,
  ) {
    super(reason);
  }
}

export const UPDATES_DIR = `${files.cacheDirectory}updates/`;
const UNPACK_DIR = `${UPDATES_DIR}unzipped/`;

/** The installer would refuse a file that the phone has not let go of yet. */
const SETTLING_TIME = 700;

/** Lasts for the run of the app, so that a download goes on where its screen was left. */
const active: {
  attempt?: Promise<void>;
  download?: Download;
  pause?: Promise<void>;
  snapshot?: DownloadSnapshot;
  /** Of a player who left before it was installed: the next visit goes on from here. */
  ready?: { packageFile: string; digest: string | undefined };
} = {};

export interface UpdateOrder {
  downloadFileUri: string;
  downloadUriAbsolute: string;
  /** Of the package; the operator publishes it beside the address. */
  expectedDigest: string | undefined;
  downloadProgressCallback: DownloadOrder['onProgress'];
  /** Whether the player still looks at the update. The phone's installer would open over anything else. */
  isWanted: () => boolean;
}

/**
 * One attempt, from the download to the phone's installer, once the one before it has ended: they share their files. Fails
 * with an `UpdateFailure`.
 */
export function runUpdate(order: UpdateOrder): Promise<void> {
  const attempt = (active.attempt ?? Promise.resolve()).then(() => attemptUpdate(order));
  active.attempt = attempt.catch(voidFn);
  return attempt;
}

async function attemptUpdate(order: UpdateOrder): Promise<void> {
  const giveWay = () => {
    if (!order.isWanted()) throw new UpdateFailure(UpdaterFailReasons.Paused);
  };
  try {
    await active.pause;
    giveWay();
    const packageFile = await getPackage(order);
    await verify(packageFile, order.expectedDigest);
    await sleep(SETTLING_TIME);
    giveWay();
    await installApk(packageFile);
  } catch (failure) {
    if (!isPause(failure)) await resetUpdates().catch(voidFn);
    throw failure;
  }
  await resetUpdates();
}

const isPause = (failure: unknown) =>
  failure instanceof UpdateFailure && failure.reason === UpdaterFailReasons.Paused;

async function getPackage(order: UpdateOrder): Promise<string> {
  const digest = order.expectedDigest;
  const { ready } = active;
  if (ready && ready.digest === digest) {
    order.downloadProgressCallback?.(1, 1);
    return ready.packageFile;
  }
  await openUpdatesDirectory();
  const downloaded = await download(order);
  const packageFile = downloaded.endsWith(UpdaterExtensions.Zip) ? await unpack(downloaded) : downloaded;
  active.ready = { packageFile, digest };
  return packageFile;
}

function fail(message: string, name: string, cause?: unknown, metadata?: Record<string, unknown>): never {
  getLogger().error(new AppError(`[Updater] ${message}`, name, cause), metadata);
  throw new UpdateFailure(UpdaterFailReasons.Unknown, cause);
}

async function openUpdatesDirectory(): Promise<void> {
  try {
    await files.makeDirectory(UPDATES_DIR);
    await files.listDirectory(UPDATES_DIR);
  } catch (failure) {
    fail('Could not access documents directory', 'AppUpdateError', failure);
  }
}

async function download(order: UpdateOrder): Promise<string> {
  const result = await runDownload(order);
  getLogger().debug('[Updater] Update file downloading finished with result:', { result });
  if (!result) throw new UpdateFailure(UpdaterFailReasons.Paused);
  active.snapshot = undefined;
  if (!isUsable(result)) {
    getLogger().error(
      new AppError('[Updater] Got error during downloading updater file', 'DownloadUpdateError'),
      { result },
    );
    throw new UpdateFailure(UpdaterFailReasons.Network);
  }
  active.download = undefined;
  return result.uri;
}

async function runDownload({
  downloadFileUri: fileUri,
  downloadUriAbsolute: url,
  downloadProgressCallback: onProgress,
}: UpdateOrder): Promise<DownloadResult | undefined> {
  const { snapshot } = active;
  const isResumed = snapshot?.resumeData && snapshot.fileUri === fileUri;
  const source = isResumed ? snapshot : { url, fileUri };
  const step = isResumed ? 'Resuming download from snapshot' : 'Starting new download';
  getLogger().debug(`[Updater] ${step}`, { fileUri, url: source.url });
  try {
    active.download = files.download({ ...source, onProgress });
    return await active.download.run();
  } catch (failure) {
    active.snapshot = undefined;
    return fail('Error during downloading updater file', 'DownloadUpdateError', failure);
  }
}

function isUsable({ uri, status, headers }: DownloadResult): boolean {
  const length = Object.entries(headers).find(([name]) => name.toLowerCase() === 'content-length')?.[1];
  return Boolean(uri) && length !== '0' && status > 0 && status < 400;
}

async function unpack(archive: string): Promise<string> {
  getLogger().debug('[Updater] Trying unzip to', { unzipDir: UNPACK_DIR });
  try {
    // What an earlier update left there must not be taken for this one.
    await files.remove(UNPACK_DIR);
    await files.makeDirectory(UNPACK_DIR);
    await packages.unpack(archive, UNPACK_DIR);
  } catch (failure) {
    fail('Error during unzipping updater archive', 'ZipUpdateError', failure);
  }
  const name = (await files.listDirectory(UNPACK_DIR)).find((entry) => entry.endsWith(UpdaterExtensions.Apk));
  if (!name) throw new UpdateFailure(UpdaterFailReasons.MissedFile);
  return UNPACK_DIR + name;
}

/** Only the published package, signed by the makers of this app, reaches the installer. */
async function verify(packageFile: string, expectedDigest: string | undefined): Promise<void> {
  try {
    const isPublished = (await packages.digest(packageFile)) === expectedDigest?.toLowerCase();
    if (isPublished && (await packages.hasOwnCertificates(packageFile))) return;
    throw new Error(isPublished ? 'Foreign signing certificates' : 'Not the published digest');
  } catch (failure) {
    await files.remove(packageFile);
    await files.remove(UNPACK_DIR);
    fail('The package could not be verified', 'ApkUpdateError', failure);
  }
}

async function installApk(packageFile: string): Promise<void> {
  if (!packageFile.endsWith(UpdaterExtensions.Apk)) {
    fail('APK URL is not valid, .apk expected', 'ApkUpdateError', undefined, { apkUrl: packageFile });
  }
  const result = await openInstaller(packageFile);
  getLogger().debug('[Updater] Install Apk result', { res: result });
  if (result === 'canceled') throw new UpdateFailure(UpdaterFailReasons.Canceled);
  if (result === 'failed') fail('Error during installing an APK', 'ApkUpdateError', undefined, { result });
}

async function openInstaller(apkUrl: string) {
  try {
    const installContentUri = await packages.getContentUri(apkUrl);
    getLogger().debug('[Updater] Install APK', { apkUrl, installContentUri });
    return await packages.install(installContentUri);
  } catch (failure) {
    return fail('Error during updating APK', 'ApkUpdateError', failure);
  }
}

/** Pauses the download and keeps what is needed to continue it; the attempt ends with `Paused`. */
export function saveSnapshot(): void {
  const { download } = active;
  if (!download) return;
  active.download = undefined;
  active.pause = download.pause().then(
    (snapshot) => {
      active.snapshot = snapshot;
    },
    (failure) => getLogger().warn('[Updater] The download could not be paused', { failure }),
  );
}

export async function resetUpdates(): Promise<void> {
  active.download = undefined;
  active.snapshot = undefined;
  active.ready = undefined;
  await files.remove(UPDATES_DIR);
}

/** Packs and unpacks a small file: not every phone manages. */
export async function testZipFunctionality(): Promise<void> {
  const directory = `${files.cacheDirectory}testDir/`;
  const archive = `${files.cacheDirectory}test.zip`;
  await files.makeDirectory(directory);
  await files.writeText(`${directory}test.txt`, 'test');
  await packages.pack(directory, archive);
  await packages.unpack(archive, directory);
  await files.remove(directory);
}
