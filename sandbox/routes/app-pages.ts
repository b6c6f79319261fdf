import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { FastifyInstance } from 'fastify';
import { sealSettings } from '../../tools/seal';
import type { World } from '../world/world';

const dist = join(__dirname, '../../dist');

const page = (buildSettings: string, script: string) => `<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, viewport-fit=cover">
<title>Zevlora</title>
<style>html, body, #root { height: 100%; margin: 0; background: #0e0b14 } body { overflow: hidden } #root { display: flex }</style>
<script id="build-settings" type="application/json">${buildSettings}</script>
</head>
<body><div id="root"></div><script src="${script}" defer></script></body>
</html>`;

/** The browser build of the app and of the component page, each with the build settings of this server. */
export function serveAppPages(server: FastifyInstance, world: World, bundler?: string): void {
  const settings = () => JSON.stringify(sealSettings(world.settings)).replaceAll('<', '\\u003c');
  const bundle = (entry: string) =>
    `${bundler}/${entry}.bundle?platform=web&dev=true&hot=false&lazy=true&transform.reactCompiler=true&transform.engine=hermes`;

  for (const [name, entry] of Object.entries({ gallery: 'gallery/index', bench: 'bench/empty-app' })) {
    server.get(`/${name}`, async (_, reply) =>
      reply.type('text/html').send(page(settings(), bundler ? bundle(entry) : `/${name}/index.js`)),
    );
    server.get(`/${name}/*`, async (request, reply) => reply.sendFile(request.url.slice(1)));
  }
  server.get('/_expo/*', async (request, reply) => reply.sendFile(`web${request.url}`));
  server.get('/assets/*', async ({ url }, reply) => {
    if (!bundler) return reply.sendFile(`web${url.split('?')[0]}`);
    const asset = await fetch(bundler + url);
    return reply
      .type(asset.headers.get('content-type') ?? 'application/octet-stream')
      .send(Buffer.from(await asset.arrayBuffer()));
  });

  server.get('/', async (_, reply) => {
    const built = bundler ? undefined : await readFile(`${dist}/web/index.html`, 'utf8');
    const script = built?.match(/src="([^"]+\.js)"/)?.[1] ?? bundle('index');
    return reply.type('text/html').send(page(settings(), script));
  });
}
