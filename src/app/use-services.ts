import { usePSWebsocket } from '#/api/sockets/back-office/use-ps-websocket';
import { useOstrixWebsocket } from '#/api/sockets/platform-layer/use-ostrix-websocket';

/**
 * The outside services, each a hook without arguments that is called here, in this order: session recording,
 * Firebase, push token, attribution, back-office socket, platform-layer socket, jackpots, country check by IP,
 * tracking events.
 */
export function useServices(): void {
  usePSWebsocket();
  useOstrixWebsocket();
}
