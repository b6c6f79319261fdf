import { useEffect, useState } from 'react';
import { selectAppStatus, selectInfoModalConfig } from '#/core/app-slice/selectors';
import { isOnForThisApp } from '#/core/app-slice/versions';
import { EventBusEvents, eventBus } from '#/core/events/event-bus';
import { whenClosed } from '#/core/navigation/open-modals';
import { RootNavigation } from '#/core/navigation/root-navigation';
import { useSignalValue } from '#/core/signals';
import { useAppSelector } from '#/core/store/hooks';
import { isUpdateOfferedSignal } from '#/features/app-update/entry';

/** Opens the operator's information card once after each loading, when nothing else lies above the tabs. */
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

  const isUpdateOffered = useSignalValue(isUpdateOfferedSignal);
  const isShown = isDue && !isLoading && !isUpdateOffered && isOnForThisApp(config);
  useEffect(() => {
    if (!isShown) return;
    return whenClosed(() => {
      RootNavigation.navigate('InfoModal', { config });
      setIsDue(false);
    });
  }, [isShown, config]);

  return null;
}
