import { MMKVStorage } from '#/core/storage/stores';
import { buildSettings } from '#/platform/build-settings';

/** Whether a developer has asked for the gallery of components in place of the app. It holds for one start. */
export function takeGalleryWish(): boolean {
  try {
    if (buildSettings.predefinedEnv === 'production') return false;
    if (MMKVStorage.getString('app_variant') !== 'storybook') return false;
    MMKVStorage.set('app_variant', 'default');
    return true;
  } catch {
    // A wish that cannot be taken back would keep the app from ever starting again.
    return false;
  }
}
