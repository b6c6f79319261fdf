import { useEffect, useState } from 'react';
import { getLogger } from '#/core/logger/logger';
import { translate } from '#/core/translation/i18n';
import { LocationBlock } from '#/icons/pictures';
import { ErrorScreen } from '#/ui/errors/ErrorScreen';
import { CheckingNotification } from '../CheckingNotification';
import { type GeoCheckResult, type GeoVault, getGeoLocsStatus, prepareDebugMessage } from './location-check';

const SHOW_DEBUG_MESSAGE_TIMEOUT = 30_000;

interface Props {
  geoCheckResult: GeoCheckResult | undefined;
  trust: unknown;
  geoVault: GeoVault | undefined;
}

/** Why there is no game yet, or why there will be none here. */
export function GeolocationCheckingNotification({ geoCheckResult, trust, geoVault }: Props) {
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(true), SHOW_DEBUG_MESSAGE_TIMEOUT);
    return () => clearTimeout(timer);
  }, []);

  const isBlocked = geoCheckResult !== undefined && getGeoLocsStatus(geoCheckResult) === 'blocked';
  useEffect(() => {
    if (!isBlocked) return;
    getLogger().warn('GeoLocsChecker: Gateway is blocked or blacklisted', {
      trust,
      geoCheckResult,
      geoVault,
    });
  }, [isBlocked, trust, geoCheckResult, geoVault]);

  const debugMessage = prepareDebugMessage(trust, geoCheckResult, geoVault);
  if (isBlocked) {
    return (
      <ErrorScreen
        testID="LocationBlocked"
        icon={LocationBlock}
        title={translate('errors.gameplayLocationBlockTitle')}
        description={translate('errors.gameplayLocationBlockMessage')}
        bottomCaption={debugMessage}
      />
    );
  }
  return (
    <CheckingNotification
      title={translate('location.checkingGeoLocksVerifyStatus')}
      debugMessage={isSlow ? debugMessage : undefined}
    />
  );
}
