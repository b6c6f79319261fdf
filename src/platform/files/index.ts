import * as FileSystem from 'expo-file-system/legacy';
import { startActivityAsync } from 'expo-intent-launcher';
import type { Download, DownloadOrder, Files } from './types';

const { StorageAccessFramework: Folders } = FileSystem;
const GRANT_READ_PERMISSION = 1;

export const files: Files = {
  cacheDirectory: FileSystem.cacheDirectory ?? '',
  documentDirectory: FileSystem.documentDirectory ?? '',
  makeDirectory: (directory) => FileSystem.makeDirectoryAsync(directory, { intermediates: true }),
  listDirectory: FileSystem.readDirectoryAsync,
  writeText: (file, text) => FileSystem.writeAsStringAsync(file, text),
  readBase64: (file) => FileSystem.readAsStringAsync(file, { encoding: 'base64' }),
  saveCopy,
  async open(file, type) {
    // Another app may read none of this one's files by their path.
    const data = file.startsWith('file:') ? await FileSystem.getContentUriAsync(file) : file;
    await startActivityAsync('android.intent.action.VIEW', { data, type, flags: GRANT_READ_PERMISSION });
  },
  remove: (fileOrDirectory) => FileSystem.deleteAsync(fileOrDirectory, { idempotent: true }),
  download,
};

async function saveCopy(file: string, { name, type }: { name: string; type: string }) {
  const folder = await Folders.requestDirectoryPermissionsAsync();
  if (!folder.granted) return undefined;
  const copy = await Folders.createFileAsync(folder.directoryUri, name, type);
  const content = await files.readBase64(file);
  await FileSystem.writeAsStringAsync(copy, content, { encoding: 'base64' });
  return copy;
}

function download({ url, fileUri, headers, resumeData, onProgress }: DownloadOrder): Download {
  const task = FileSystem.createDownloadResumable(
    url,
    fileUri,
    { cache: false, headers: { 'Cache-Control': 'no-cache', ...headers } },
    ({ totalBytesWritten, totalBytesExpectedToWrite }) =>
      onProgress?.(totalBytesWritten, totalBytesExpectedToWrite),
    resumeData,
  );
  return {
    run: async () => (await (resumeData ? task.resumeAsync() : task.downloadAsync())) ?? undefined,
    pause: () => task.pauseAsync(),
  };
}
