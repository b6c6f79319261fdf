/*
 * Gives tests a local HTTP server whose answers come from a replaceable script. Each request is
 * read to its end, recorded and then passed to the script.
 */
import { createServer, type IncomingHttpHeaders } from 'node:http';
import type { AddressInfo } from 'node:net';

export interface ReceivedRequest {
  method?: string;
  url: string;
  headers: IncomingHttpHeaders;
  body: string;
}

/**
 * An empty answer is enough: it is sent as status 200 with `{}` as its body.
 */
export interface ScriptedAnswer {
  status?: number;
  headers?: Record<string, string>;
  body?: unknown;
}

export type Script = (request: ReceivedRequest) => ScriptedAnswer | Promise<ScriptedAnswer>;

/** A real HTTP server that answers as the test says and keeps what it received. */
export async function startScriptedServer() {
  const received: ReceivedRequest[] = [];
  let script: Script = () => ({});

  const server = createServer(async (incoming, outgoing) => {
    let body = '';
    for await (const chunk of incoming) body += chunk;
    const { method, url = '', headers } = incoming;
    const request = { method, url, headers, body };
    // Recorded before the script runs, so that a test sees the request even while its answer is
    // held back.
    received.push(request);

    const answer = await script(request);
    outgoing.writeHead(answer.status ?? 200, { 'content-type': 'application/json', ...answer.headers });
    outgoing.end(typeof answer.body === 'string' ? answer.body : JSON.stringify(answer.body ?? {}));
  });
  // Port 0 lets the system choose a free one.
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));

  return {
    url: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    received,
    answerWith(next: Script) {
      // Emptied in place, because callers hold this same array.
      received.length = 0;
      script = next;
    },
    stop: () =>
      new Promise((resolve) => {
        server.close(resolve);
        // `close` alone would wait for connections that are kept alive.
        server.closeAllConnections();
      }),
  };
}
