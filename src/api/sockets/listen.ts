import type { Socket } from 'socket.io-client';
import type { MessageHandler, WebsocketMessage } from '#/core/events/websocket-message';

/** Returns the operation that removes exactly this listener. */
export function listen<Payload>(
  socket: Socket,
  eventType: string,
  handler: MessageHandler<Payload>,
  origin?: Pick<WebsocketMessage, 'sessionId'>,
): () => void {
  const listener = (payload: Payload) => handler({ payload, eventType, timestamp: Date.now(), ...origin });
  socket.on(eventType, listener);
  return () => {
    socket.off(eventType, listener);
  };
}
