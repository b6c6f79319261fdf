/*
 * Answers the modules for requests, sockets and network state, using fetch and the ws library.
 * What a request or socket brings is not returned to the caller but emitted as events, which carry
 * the id given at the start so that scripts can match them. One abort signal ends both kinds of
 * traffic.
 */
import { WebSocket } from 'ws';
import type { Answers } from './modules';

type Emit = (event: string, value: unknown) => void;

/** Requests and sockets, which really reach the operator, until the app is ended. */
export function makeNetwork(emit: Emit, end: AbortSignal): Answers {
  const sockets = new Map<number, WebSocket>();

  const send = async (
    method: string,
    url: string,
    id: number,
    headers: [string, string][],
    { string: body }: { string?: string },
  ) => {
    try {
      // fetch rejects for a failed connection, not for a status such as 404 or 500, so those take
      // the ordinary path of response, data and completion.
      const answer = await request(url, { method, headers, body, signal: end });
      emit('didReceiveNetworkResponse', [id, answer.status, Object.fromEntries(answer.headers), url]);
      emit('didReceiveNetworkData', [id, await answer.text()]);
      emit('didCompleteNetworkResponse', [id, null, false]);
    } catch (error) {
      // An abort or a body that breaks off lands here too, so a failed request still completes,
      // with the error as text.
      emit('didCompleteNetworkResponse', [id, String(error), false]);
    }
  };

  const connect = (url: string, protocols: string[] | null, options: { headers?: object }, id: number) => {
    const socket = new WebSocket(onThisComputer(url), protocols ?? [], { headers: { ...options.headers } });
    sockets.set(id, socket);
    // terminate cuts the connection without waiting for a closing handshake.
    end.addEventListener('abort', () => socket.terminate());
    socket.on('open', () => emit('websocketOpen', { id, protocol: socket.protocol }));
    socket.on('message', (data) => emit('websocketMessage', { id, type: 'text', data: String(data) }));
    socket.on('close', (code, reason) => emit('websocketClosed', { id, code, reason: String(reason) }));
    socket.on('error', (error) => emit('websocketFailed', { id, message: error.message }));
  };

  return {
    Networking: { sendRequest: send },
    WebSocketModule: {
      connect,
      send: (message: string, id: number) => sockets.get(id)?.send(message),
      close: (code: number, reason: string, id: number) => sockets.get(id)?.close(code, reason),
    },
    RNCNetInfo: {
      getCurrentState: () => ({ type: 'wifi', isConnected: true, isInternetReachable: true, details: {} }),
    },
  };
}

/** An emulator has a name of its own for the computer that it runs on. */
const onThisComputer = (url: string) => url.replace('//10.0.2.2', '//localhost');

export const request = (url: string, init: RequestInit) => fetch(onThisComputer(url), init);
