import { type ReactNode, useEffect, useState } from 'react';
import { APP_CONFIGURABLE_FEATURES } from '#/constants/app';
import { selectIsFeatureEnabledByMarketOrLegislation } from '#/core/remote-config/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { dispatchTrackingGeoLocsSessionInfo } from '#/tracking/dispatchers/site-events';
import { ErrorScreen } from '#/ui/errors/ErrorScreen';
import { GameSurroundings } from '../GameSurroundings';
import { WaitingNotification } from '../WaitingNotification';
import { LocationCheck } from './LocationCheck';
import type { GeoLocsStatus } from './location-check';
import { PermissionNotification } from './PermissionNotification';
import { useRequestGeolocationPermission } from './use-request-geolocation-permission';

/** Where the licence asks for it, open only while the phone is found to be where the player may play. */
export function GeolocationGate({ children }: { children: ReactNode }) {
  const isChecked = useAppSelector((state) =>
    selectIsFeatureEnabledByMarketOrLegislation(state, APP_CONFIGURABLE_FEATURES.LOCATION_CHECK),
  );
  return isChecked ? <CheckedLocation>{children}</CheckedLocation> : children;
}

function CheckedLocation({ children }: { children: ReactNode }) {
  const [status, setStatus] = useState<GeoLocsStatus>('pending');
  useEffect(() => {
    dispatchTrackingGeoLocsSessionInfo({ status });
  }, [status]);
  return (
    <>
      {status === 'passed' ? children : <GameSurroundings />}
      <GeoLocsChecker status={status} setStatus={setStatus} />
    </>
  );
}

interface CheckerProps {
  status: GeoLocsStatus;
  setStatus(status: GeoLocsStatus): void;
}

function GeoLocsChecker({ status, setStatus }: CheckerProps) {
  const permission = useRequestGeolocationPermission();
  const [hasFailed, setHasFailed] = useState(false);
  if (hasFailed) return <ErrorScreen testID="LocationCheckFailed" />;
  if (!permission) return <WaitingNotification />;
  if (permission !== 'granted') return <PermissionNotification />;
  return <LocationCheck status={status} setStatus={setStatus} onFailure={() => setHasFailed(true)} />;
}
