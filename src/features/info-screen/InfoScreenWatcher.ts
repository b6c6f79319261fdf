import { selectInfoModalConfig } from '#/core/app-slice/selectors';
import { isOnForThisApp } from '#/core/app-slice/versions';
import { useAfterStart } from '#/core/navigation/after-start';
import { RootNavigation } from '#/core/navigation/root-navigation';
import { useAppSelector } from '#/core/store/hooks';

/** Opens the operator's information card once after each loading. */
export function InfoScreenWatcher() {
  const config = useAppSelector(selectInfoModalConfig);
  useAfterStart('news', isOnForThisApp(config), () => RootNavigation.navigate('InfoModal', { config }));
  return null;
}
