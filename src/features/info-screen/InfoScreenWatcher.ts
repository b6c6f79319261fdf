import { useEffect, useState } from 'react';
import { selectAppStatus, selectInfoModalConfig } from '#/core/app-slice/selectors';
import { isOnForThisApp } from '#/core/app-slice/versions';
import { EventBusEvents, eventBus } from '#/core/events/event-bus';
import { RootNavigation } from '#/core/navigation/root-navigation';
import { useAppSelector } from '#/core/store/hooks';

/** Opens the operator's information card once after each loading, above what the start itself has opened. */
export function InfoScreenWatcher() {
  const config = useAppSelector(selectInfoModalConfig);
  const isLoading = useAppSelector(selectAppStatus) === 'LOADING';
  const [isDue, setIsDue] = useState(false);

  useEffect(() => {
    const onCompleted = () => setIsDue(true);
    eventBus.on(EventBusEvents.InitialRedirectionsCompleted, onCompleted);
    return () => eventBus.off(EventBusEvents.InitialRedirectionsCompleted, onCompleted);
  }, []);

  useEffect(() => {
    if (isLoading) setIsDue(false);
  }, [isLoading]);

  const isShown = isDue && !isLoading && isOnForThisApp(config);
  useEffect(() => {
    if (!isShown) return;
    const timer = setTimeout(() => {
      RootNavigation.navigate('InfoModal', { config });
      setIsDue(false);
    });
    return () => clearTimeout(timer);
  }, [isShown, config]);

  return null;
}
