import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect } from 'react';
import { noteDutyDrawn } from '#/core/navigation/duties';
import { translate } from '#/core/translation/i18n';
import { ErrorScreen } from './ErrorScreen';

/** In place of a screen that could not be drawn. A modal is left; a tab has nothing behind it and is tried again. */
export function BrokenScreen({ retry }: { retry: () => void }) {
  const tabBarHeight = use(BottomTabBarHeightContext);
  const key = use(NavigationRouteContext)?.key;
  // What cannot be drawn cannot be done either: nobody is held before it.
  useEffect(() => {
    if (key) noteDutyDrawn(key);
  }, [key]);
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
