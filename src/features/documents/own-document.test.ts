import { files } from '#/platform/files';
import { isOwnDocument } from './own-document';

const { cacheDirectory, documentDirectory } = files;

test.each([
  [`${cacheDirectory}statement.pdf`, true],
  [`${documentDirectory}2026/statement%20May.pdf`, true],
  ['content://downloads/5', true],
  [`${cacheDirectory}../databases/keys.pdf`, false],
  [`${cacheDirectory}a/%2e%2e/%2E%2E/keys.pdf`, false],
  ['file:///data/data/other/keys.pdf', false],
  [`${documentDirectory}mmkv/global-app-storage`, false],
  [`${documentDirectory}mmkv/global-app-storage#.pdf`, false],
  ['content://0@com%2Ezevlora.app.FileSystemFileProvider/files/mmkv/global-app-storage', false],
  ['https://example.com/statement.pdf', false],
  [`${cacheDirectory}%`, false],
])('%s may be opened: %s', (address, isOpened) => {
  expect(isOwnDocument(address)).toBe(isOpened);
});
