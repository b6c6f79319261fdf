import { MMKVStorage } from '#/core/storage/stores';
import { buildSettings } from '#/platform/build-settings';
import { takeGalleryWish } from './gallery-wish';

afterEach(() => jest.restoreAllMocks());

test.each([
  ['staging', [true, false], 'default'],
  ['production', [false, false], 'storybook'],
])('the wish for the gallery in a %s build, over two starts', (environment, starts, kept) => {
  jest.replaceProperty(buildSettings, 'predefinedEnv', environment);
  MMKVStorage.set('app_variant', 'storybook');
  expect([takeGalleryWish(), takeGalleryWish()]).toEqual(starts);
  expect(MMKVStorage.getString('app_variant')).toBe(kept);
});

test('a phone that is too full to take the wish back starts the app', () => {
  MMKVStorage.set('app_variant', 'storybook');
  jest.spyOn(MMKVStorage, 'set').mockImplementation(() => {
    throw new Error('No space left');
  });
  expect(takeGalleryWish()).toBe(false);
});
