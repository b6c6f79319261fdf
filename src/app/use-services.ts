import { usePSWebsocket } from '#/api/sockets/back-office/use-ps-websocket';
import { useOstrixWebsocket } from '#/api/sockets/platform-layer/use-ostrix-websocket';
import { useThrillTechEngine } from '#/features/jackpots/use-thrill-tech-engine';
import { useAppsFlyer } from '#/tracking/apps-flyer/use-apps-flyer';
import { useMSClarity } from '#/tracking/clarity/use-ms-clarity';
import { useFirebase } from '#/tracking/firebase/use-firebase';
import { useFCMTokenTracker } from '#/tracking/push/use-fcm-token-tracker';
import { useTrackingEventsManager } from '#/tracking/use-tracking-events-manager';
import { useGeoBlockByIp } from './use-geo-block-by-ip';

/**
 * The outside services, each a hook without arguments that is called here, in this order: session recording,
 * Firebase, push token, attribution, back-office socket, platform-layer socket, jackpots, country check by IP,
 * tracking events.
 */
export function useServices(): void {
  useMSClarity();
  useFirebase();
  useFCMTokenTracker();
  useAppsFlyer();
  usePSWebsocket();
  useOstrixWebsocket();
  useThrillTechEngine();
  useGeoBlockByIp();
  useTrackingEventsManager();
}
