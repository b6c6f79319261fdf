import { type ReactNode, useEffect, useState } from 'react';
import { geoAndOcrApi } from '#/api/client/endpoints';
import { useFeatureFlags } from '#/core/app-slice/feature-flags';
import { AppError } from '#/core/errors/app-error';
import { useAppState } from '#/core/hooks/use-app-state';
import { getLogger } from '#/core/logger/logger';
import { useAppDispatch } from '#/core/store/hooks';
import { translate } from '#/core/translation/i18n';
import { Restricted } from '#/icons/pictures';
import { ErrorScreen } from '#/ui/errors/ErrorScreen';
import { CheckingNotification } from './CheckingNotification';
import { GameSurroundings } from './GameSurroundings';
import { decideVpnStatus, getThreat, type LookupAnswer, type VpnStatus } from './vpn-decision';

const POLLING_INTERVAL = 10_000;
const LONG_CHECK = 10_000;

/** Closed while the player's connection hides where it comes from, also when that is found out during the game. */
export function VpnCheckerGate({ children }: { children: ReactNode }) {
  return useFeatureFlags()?.vpn_check ? <CheckedConnection>{children}</CheckedConnection> : children;
}

function CheckedConnection({ children }: { children: ReactNode }) {
  const status = useVpnStatus();
  if (status === 'pending') return <VpnCheckingNotification />;
  if (status === 'success') return children;
  return (
    <ErrorScreen
      testID="VpnDetected"
      icon={Restricted}
      title={translate('errors.vpnUsageTitle')}
      description={translate('errors.vpnUsageMessage')}
    />
  );
}

/** Asked again and again while the app is before the player. */
function useVpnStatus(): VpnStatus {
  const dispatch = useAppDispatch();
  const isSeen = useAppState().appState === 'active';
  const [status, setStatus] = useState<VpnStatus>('pending');

  useEffect(() => {
    if (!isSeen) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isCurrent = true;
    async function poll() {
      const answer = await dispatch(
        geoAndOcrApi.endpoints.watchConnection.initiate(undefined, { subscribe: false, forceRefetch: true }),
      );
      if (!isCurrent) return;
      report(answer);
      setStatus((held) => decideVpnStatus(held, answer));
      timer = setTimeout(poll, POLLING_INTERVAL);
    }
    poll();
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [isSeen]);

  return status;
}

function report(answer: LookupAnswer & { error?: unknown }): void {
  const fail = (message: string, cause: unknown) =>
    getLogger().error(new AppError(`VPN Checker: ${message}`, 'GeoLookupError', cause));
  if (answer.isError) fail('Error while fetching geo data', answer.error);
  else if (!getThreat(answer)) fail('No threat data in geo data', answer.data);
  else if (decideVpnStatus('pending', answer) === 'vpnDetected') {
    getLogger().debug('[VpnCheckerGate] VPN Detected', { geoData: answer.data });
  }
}

function VpnCheckingNotification() {
  useEffect(() => {
    const timer = setTimeout(
      () => getLogger().warn('VpnCheckingNotification is shown for too long'),
      LONG_CHECK,
    );
    return () => clearTimeout(timer);
  }, []);
  return (
    <>
      <GameSurroundings />
      <CheckingNotification title={translate('location.checkingGeoLocksVerifyStatus')} />
    </>
  );
}
