import type { Socket } from 'socket.io-client';
import type { MessageHandler, WebsocketMessage } from '#/core/events/websocket-message';

/** Calls back after each time without a connection, because what was pushed meanwhile is lost. */
export function onReturn(socket: Socket, catchUp: () => void): void {
  let hasMissed = false;
  const miss = () => {
    hasMissed = true;
  };
  socket.on('disconnect', miss);
  socket.on('connect_error', miss);
  socket.on('connect', () => {
    if (hasMissed) catchUp();
    hasMissed = false;
  });
}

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
