import { useEffect, useEffectEvent, useState } from 'react';
import { BRAND_LOWERCASE } from '#/constants/brand';
import { extractLocale } from '#/constants/markets';
import { AppError } from '#/core/errors/app-error';
import { selectAppLang, selectLegislation } from '#/core/localisation/selectors';
import { getLogger } from '#/core/logger/logger';
import { selectUserProfile } from '#/core/player/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { translate } from '#/core/translation/i18n';
import { isPlainRecord } from '#/core/utils/objects';
import { ConfirmationModal } from '#/ui/modals/ConfirmationModal';
import { HiddenPage } from '#/ui/outside-pages/HiddenPage';
import { getHostPage } from '#/ui/outside-pages/host-page';
import type { WebViewPostMessage } from '#/ui/outside-pages/page-messages';
import { WaitingNotification } from '../WaitingNotification';
import { GeolocationCheckingNotification } from './GeolocationCheckingNotification';
import {
  type GeoCheckResult,
  type GeoLocIdentity,
  type GeoLocsStatus,
  type GeoVault,
  generateInitScriptInjection,
  getGeoLocsStatus,
  parseGeoVaultBase64,
} from './location-check';

const WEBVIEW_LOADING_ERROR_TIMEOUT = 10_000;

const locationPage = getHostPage('/mobileApp/mobileGeoLocsV4.html');

const describe = (message: string, cause?: unknown) => new AppError(message, 'GeoLocsError', cause);

interface Props {
  status: GeoLocsStatus;
  setStatus(status: GeoLocsStatus): void;
  onFailure(): void;
}

/** A page of the operator's website follows where the phone is, out of sight and for as long as the game is open. */
export function LocationCheck(props: Props) {
  const identity = useGeoLocIdentity();
  const [endings, setEndings] = useState(0);
  return (
    <LocationPage
      {...props}
      // With the player, or with the page itself, goes all that it has found.
      key={`${identity?.userId} ${endings}`}
      identity={identity}
      onEnd={() => setEndings(endings + 1)}
    />
  );
}

interface PageProps extends Props {
  identity: GeoLocIdentity | undefined;
  /** The phone needed the memory of the page, which had worked until then. */
  onEnd(): void;
}

function LocationPage({ status, setStatus, onFailure, identity, onEnd }: PageProps) {
  const [hasSpoken, setHasSpoken] = useState(false);
  const [geoCheckResult, setGeoCheckResult] = useState<GeoCheckResult>();
  const [trust, setTrust] = useState<unknown>();
  const [geoVault, setGeoVault] = useState<GeoVault>();

  function fail(message: string, cause?: unknown): void {
    getLogger().error(describe(message, cause));
    onFailure();
  }

  const handleSilence = useEffectEvent(() => fail('No PostMessages Received from GeoLocsChecker WebView'));
  useEffect(() => {
    if (hasSpoken) return;
    const timer = setTimeout(() => handleSilence(), WEBVIEW_LOADING_ERROR_TIMEOUT);
    return () => clearTimeout(timer);
  }, [hasSpoken]);

  // What the page has found holds no longer than the page.
  useEffect(() => () => setStatus('pending'), [setStatus]);

  function onMessage({ eventType, payload }: WebViewPostMessage): void {
    setHasSpoken(true);
    if (eventType === 'onPingResponse') {
      const result: GeoCheckResult = isPlainRecord(payload) ? payload : {};
      setGeoCheckResult(result);
      setStatus(getGeoLocsStatus(result));
    } else if (eventType === 'getGeoVault') {
      setGeoVault(parseGeoVaultBase64(payload));
    } else if (eventType === 'trust') {
      setTrust(payload);
    } else if (eventType === 'error') {
      reportPageError(payload);
    }
  }

  if (!identity) return <WaitingNotification />;
  return (
    <>
      {status !== 'passed' && (
        <GeolocationCheckingNotification geoCheckResult={geoCheckResult} trust={trust} geoVault={geoVault} />
      )}
      <HiddenPage
        page={locationPage}
        scriptBeforeContent={generateInitScriptInjection(identity)}
        sharesLocation
        onMessage={onMessage}
        parseError={(cause) => {
          // Nonsense, but from a page that is alive.
          setHasSpoken(true);
          return describe('onPostMessageReceived JSON parse error', cause);
        }}
        onFailure={(event) => {
          if (event.hasCrashed === false && hasSpoken) onEnd();
          else fail('Could not start GeoLocsChecker WebView', event);
        }}
      />
    </>
  );
}

function useGeoLocIdentity(): GeoLocIdentity | undefined {
  const userId = useAppSelector(selectUserProfile)?.ecrExternalID;
  const lang = useAppSelector(selectAppLang);
  const license = useAppSelector(selectLegislation);
  if (!userId || !license || lang === 'unknown') return undefined;
  const [iso2, market] = extractLocale(lang);
  return { userId, tenant: BRAND_LOWERCASE, iso2, market, license };
}

function reportPageError(payload: unknown): void {
  getLogger().error(describe('onPostMessageReceived error', payload));
  if (!isPlainRecord(payload) || payload.code !== 'GEO_INTERNAL_NO_GEO_DATA') return;
  ConfirmationModal.show({
    name: 'NoGeolocationData',
    title: translate('mobile.noGeolocationDataAvailable', 'No geolocation data available'),
    description: translate(
      'mobile.noGeolocationDataAvailableDescriprion',
      'If you denied the permission by mistake, please enable it in your device settings or reinstall the application',
    ),
    buttons: [{ title: translate('labels.close') }],
  });
}
