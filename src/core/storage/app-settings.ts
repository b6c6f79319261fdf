/*
 * Restores the app settings from their JSON text in the plain store, falling back to an empty
 * record.
 */
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import type { AppSettings } from './kept';
import { MMKVStorage } from './stores';

export function getAppSettingsFromStorage(): AppSettings {
  try {
    const settings: unknown = JSON.parse(MMKVStorage.getString('appSettings') ?? '{}');
    // `null` and arrays also have the type "object", so they need their own checks.
    if (typeof settings !== 'object' || settings === null || Array.isArray(settings)) {
      throw new TypeError('Not a settings record');
    }
    return settings;
  } catch (error) {
    // Otherwise each later read would fail and log again.
    MMKVStorage.remove('appSettings');
    getLogger().error(
      new AppError('Could not restore appSettings from the MMKVStorage', 'MMKVStorage', error),
    );
    return {};
  }
}
