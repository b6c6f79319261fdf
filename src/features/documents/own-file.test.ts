import { files } from '#/platform/files';
import { isOwnFile } from './own-file';

const { cacheDirectory, documentDirectory } = files;

test.each([
  [`${cacheDirectory}statement.pdf`, true],
  [`${documentDirectory}2026/statement%20May.pdf`, true],
  ['content://downloads/5', true],
  [`${cacheDirectory}../databases/keys.db`, false],
  [`${cacheDirectory}a/%2e%2e/%2E%2E/keys.xml`, false],
  ['file:///data/data/other/keys.xml', false],
  ['https://example.com/statement.pdf', false],
  [`${cacheDirectory}%`, false],
])('%s may be shown: %s', (address, isShown) => {
  expect(isOwnFile(address)).toBe(isShown);
});
