import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { use } from 'react';
import { useNoDuty } from '#/core/navigation/duties';
import { translate } from '#/core/translation/i18n';
import { ErrorScreen } from './ErrorScreen';

/** In place of a screen that could not be drawn. A modal is left; a tab has nothing behind it and is tried again. */
export function BrokenScreen({ retry }: { retry: () => void }) {
  const tabBarHeight = use(BottomTabBarHeightContext);
  useNoDuty();
  return tabBarHeight === undefined ? (
    <ErrorScreen />
  ) : (
    <ErrorScreen
      screenOffset={tabBarHeight}
      buttonMessage={translate('errors.reloadPage')}
      buttonAction={retry}
    />
  );
}
