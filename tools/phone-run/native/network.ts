import { request } from 'node:http';
import { WebSocket } from 'ws';
import type { Answers } from './modules';

type Emit = (event: string, value: unknown) => void;

interface Body {
  string?: string;
  base64?: string;
  formData?: { headers: Record<string, string>; string?: string }[];
}

/** Requests and sockets, which really reach the operator, until the app is ended. */
export function makeNetwork(emit: Emit, end: AbortSignal): Answers {
  const running = new Map<number, AbortController>();
  const sockets = new Map<number, WebSocket>();

  const send = async (
    method: string,
    url: string,
    id: number,
    headers: [string, string][],
    data: Body,
    responseType: string,
    _: boolean,
    timeout: number,
  ) => {
    const canceller = new AbortController();
    running.set(id, canceller);
    const timer = timeout ? setTimeout(() => canceller.abort(), timeout) : undefined;
    try {
      const { body, type } = readBody(data);
      const answer = await exchange(url, {
        method,
        headers: { ...Object.fromEntries(headers), ...(type && { 'Content-Type': type }) },
        body,
        signal: AbortSignal.any([canceller.signal, end]),
      });
      emit('didReceiveNetworkResponse', [id, answer.status, answer.headers, url]);
      const text = answer.body.toString(responseType === 'text' ? 'utf8' : 'base64');
      if (text) emit('didReceiveNetworkData', [id, text]);
      emit('didCompleteNetworkResponse', [id, null, false]);
    } catch (error) {
      emit('didCompleteNetworkResponse', [id, String(error), canceller.signal.aborted]);
    } finally {
      clearTimeout(timer);
      running.delete(id);
    }
  };

  const connect = (url: string, protocols: string[] | null, options: { headers?: object }, id: number) => {
    const socket = new WebSocket(onThisComputer(url), protocols ?? [], { headers: { ...options.headers } });
    sockets.set(id, socket);
    end.addEventListener('abort', () => socket.terminate());
    socket.on('open', () => emit('websocketOpen', { id, protocol: socket.protocol }));
    socket.on('message', (data: Buffer, isBinary) =>
      emit('websocketMessage', {
        id,
        type: isBinary ? 'binary' : 'text',
        data: data.toString(isBinary ? 'base64' : 'utf8'),
      }),
    );
    socket.on('close', (code, reason) => emit('websocketClosed', { id, code, reason: String(reason) }));
    socket.on('error', (error) => emit('websocketFailed', { id, message: error.message }));
  };

  return {
    Networking: {
      sendRequest: send,
      abortRequest: (id: number) => running.get(id)?.abort(),
      clearCookies: (done: (hadSome: boolean) => void) => done(false),
    },
    WebSocketModule: {
      connect,
      send: (message: string, id: number) => sockets.get(id)?.send(message),
      sendBinary: (message: string, id: number) => sockets.get(id)?.send(Buffer.from(message, 'base64')),
      close: (code: number, reason: string, id: number) => sockets.get(id)?.close(code, reason),
    },
    RNCNetInfo: {
      getCurrentState: () => ({
        type: 'wifi',
        isConnected: true,
        isInternetReachable: true,
        isWifiEnabled: true,
        details: { isConnectionExpensive: false },
      }),
    },
  };
}

/** An emulator has a name of its own for the computer that it runs on. */
const onThisComputer = (url: string) => url.replace('//10.0.2.2', '//localhost');

interface Exchange {
  method: string;
  headers: Record<string, string>;
  body?: Buffer;
  signal?: AbortSignal;
}

/** Through a client that sets every header it is told to, as the phone's does. */
export function exchange(url: string, { method, headers, body, signal }: Exchange) {
  return new Promise<{ status: number; headers: Record<string, string>; body: Buffer }>((resolve, reject) => {
    const length = body && { 'Content-Length': String(body.length) };
    const sent = request(
      onThisComputer(url),
      { method, headers: { ...headers, ...length }, signal },
      async (answer) => {
        try {
          const parts = await answer.toArray();
          resolve({
            status: answer.statusCode ?? 0,
            headers: Object.fromEntries(
              Object.entries(answer.headers).map(([name, value]) => [name, String(value)]),
            ),
            body: Buffer.concat(parts),
          });
        } catch (error) {
          reject(error);
        }
      },
    );
    sent.on('error', reject);
    sent.end(body);
  });
}

function readBody({ string, base64, formData }: Body): { body?: Buffer; type?: string } {
  if (string !== undefined) return { body: Buffer.from(string) };
  if (base64 !== undefined) return { body: Buffer.from(base64, 'base64') };
  if (!formData) return {};
  const boundary = 'part-of-the-form';
  const parts = formData.map(({ headers, string: content = 'the content of a file' }) =>
    [
      `--${boundary}`,
      ...Object.entries(headers).map(([name, value]) => `${name}: ${value}`),
      '',
      content,
      '',
    ].join('\r\n'),
  );
  return {
    body: Buffer.from(`${parts.join('')}--${boundary}--\r\n`),
    type: `multipart/form-data; boundary=${boundary}`,
  };
}
