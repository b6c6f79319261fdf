import { Linking } from 'react-native';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { RootNavigation } from '#/core/navigation/root-navigation';
import { useMobileAppConfig } from '#/core/static-config/hooks';

/** Updates the app in the store where there is one, else in the app itself. */
export function useAppUpdateAction(): () => void {
  const storeUrl = useMobileAppConfig().mobileAppConfig?.google_play_url;
  return () => {
    if (!storeUrl) {
      RootNavigation.navigate('UpdaterModal');
      return;
    }
    Linking.openURL(storeUrl).catch((failure) =>
      getLogger().error(new AppError('[Updater] Failed to open google play store', 'LinkingError', failure)),
    );
  };
}
