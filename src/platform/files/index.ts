import * as FileSystem from 'expo-file-system/legacy';
import type { Download, DownloadOrder, Files } from './types';

export const files: Files = {
  cacheDirectory: FileSystem.cacheDirectory ?? '',
  makeDirectory: (directory) => FileSystem.makeDirectoryAsync(directory, { intermediates: true }),
  listDirectory: FileSystem.readDirectoryAsync,
  writeText: (file, text) => FileSystem.writeAsStringAsync(file, text),
  remove: (fileOrDirectory) => FileSystem.deleteAsync(fileOrDirectory, { idempotent: true }),
  download,
};

function download({ url, fileUri, resumeData, onProgress }: DownloadOrder): Download {
  const task = FileSystem.createDownloadResumable(
    url,
    fileUri,
    { cache: false, headers: { 'Cache-Control': 'no-cache' } },
    ({ totalBytesWritten, totalBytesExpectedToWrite }) =>
      onProgress(totalBytesWritten, totalBytesExpectedToWrite),
    resumeData,
  );
  return {
    run: async () => (await (resumeData ? task.resumeAsync() : task.downloadAsync())) ?? undefined,
    pause: () => task.pauseAsync(),
  };
}
