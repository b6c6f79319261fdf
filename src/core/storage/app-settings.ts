import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { MMKVStorage } from './stores';

/** What the player has chosen in the app itself, kept as JSON text. */
export interface AppSettings {
  language?: string;
  showSwitcher?: boolean;
  isQaConfigEnabled?: boolean;
}

const KEY = 'appSettings';

export function getAppSettingsFromStorage(): AppSettings {
  try {
    const settings: unknown = JSON.parse(MMKVStorage.getString(KEY) ?? '{}');
    if (typeof settings !== 'object' || settings === null || Array.isArray(settings)) {
      throw new TypeError('Not a settings record');
    }
    return settings;
  } catch (error) {
    MMKVStorage.remove(KEY);
    getLogger().error(
      new AppError('Could not restore appSettings from the MMKVStorage', 'MMKVStorage', error),
    );
    return {};
  }
}
