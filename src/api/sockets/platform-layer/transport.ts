import { io, type ManagerOptions, type Socket, type SocketOptions } from 'socket.io-client';
import type { MessageHandler } from '#/core/events/websocket-message';
import { ostrixlayerApi } from '#/core/requests/caches';
import { getStore } from '#/core/store/store';
import { voidFn } from '#/core/utils/timing';
import { listen, onReturn } from '../listen';

export type ConnectionOptions = Partial<ManagerOptions & SocketOptions>;

/** Called once, with an error when no answer has come in time. */
export type Acknowledge = (error: Error | null, answer?: unknown) => void;

/** What this channel keeps up to date. */
const PUSHED = ['REWARDS', 'RAFFLES', 'SPLASH_GAMES', 'HALL_OF_FAME', 'TOURNAMENTS'] as const;

const ACKNOWLEDGE_TIMEOUT = 5000;

/** One open socket to the platform layer, which reconnects by itself. */
export class OstrixWebsocketTransport {
  readonly socket: Socket;

  constructor(socketURL: string, options: ConnectionOptions, methods: { onConnect(): void }) {
    this.socket = io(socketURL, options);
    this.socket.on('connect', () => methods.onConnect());
    onReturn(this.socket, () => getStore().dispatch(ostrixlayerApi.util.invalidateTags([...PUSHED])));
  }

  addEventListener<Payload>(eventType: string, handler: MessageHandler<Payload>): () => void {
    return listen(this.socket, eventType, handler);
  }

  /** What cannot be sent now is dropped: a report that comes late would be wrong. */
  sendMessage(eventType: string, data: object, acknowledge: Acknowledge = voidFn): void {
    if (this.socket.connected) {
      this.socket.timeout(ACKNOWLEDGE_TIMEOUT).emit(eventType, data, acknowledge);
    }
  }

  close(): void {
    this.socket.disconnect();
    this.socket.removeAllListeners();
  }
}
