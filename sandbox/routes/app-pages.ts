import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { FastifyInstance } from 'fastify';
import { sealSettings } from '../../tools/seal';
import type { World } from '../world/world';

const dist = join(__dirname, '../../dist');
const icon = join(__dirname, '../../src/assets/images/icon.png');

/** What is built beside the app: the component page, and the pages that `npm run bench` measures. */
const pages = { gallery: 'gallery/index', bench: 'bench/empty-app', reads: 'bench/reads' };

const page = (buildSettings: string, body: string) => `<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, viewport-fit=cover">
<title>Zevlora</title>
<link rel="icon" href="/icon.png">
<style>html, body, #root { height: 100%; margin: 0; background: #0e0b14 } body { overflow: hidden } #root { display: flex }
#phone { position: fixed; inset: 0; margin: auto; width: 412px; height: min(915px, 100% - 32px); border: 0; border-radius: 24px }</style>
<script id="build-settings" type="application/json">${buildSettings}</script>
</head>
<body><div id="root"></div>${body}</body>
</html>`;

const load = (script: string) => `<script src="${script}" defer></script>`;

/** On a computer the app runs in a frame of a phone's size, which it takes for its screen. */
const loadInPhone = (scripts: string[]) => `<script>
const isComputer = self === top && matchMedia('(min-width: 500px) and (hover: hover)').matches;
for (const src of isComputer ? [] : ${JSON.stringify(scripts)}) {
  document.body.append(Object.assign(document.createElement('script'), { src, async: false }));
}
if (isComputer) {
  const allow = 'autoplay; fullscreen; camera; geolocation; clipboard-write';
  const phone = { id: 'phone', title: document.title, allow, src: location.href };
  document.body.append(Object.assign(document.createElement('iframe'), phone));
}
</script>`;

/** What the built app loads before its first drawing. */
async function readStartScripts(): Promise<string[]> {
  const built = await readFile(`${dist}/web/index.html`, 'utf8');
  return [...built.matchAll(/src="([^"]+\.js)"/g)].flatMap(([, script]) => script ?? []);
}

/** The browser build of the app and of the component page, each with the build settings of this server. */
export function serveAppPages(server: FastifyInstance, world: World, bundler?: string): void {
  const settings = () => JSON.stringify(sealSettings(world.settings)).replaceAll('<', '\\u003c');
  const bundle = (entry: string) =>
    `${bundler}/${entry}.bundle?platform=web&dev=true&hot=false&lazy=false&transform.reactCompiler=true&transform.engine=hermes`;

  for (const [name, entry] of Object.entries(pages)) {
    server.get(`/${name}`, async (_, reply) =>
      reply.type('text/html').send(page(settings(), load(bundler ? bundle(entry) : `/${name}/index.js`))),
    );
    server.get(`/${name}/*`, async (request, reply) => reply.sendFile(request.url.slice(1)));
  }
  server.get('/icon.png', async (_, reply) => reply.type('image/png').send(await readFile(icon)));
  server.get('/_expo/*', async (request, reply) => reply.sendFile(request.url.slice(1)));
  server.get('/assets/*', async ({ url }, reply) => {
    if (!bundler) return reply.sendFile(url.slice(1).split('?')[0] ?? '');
    const asset = await fetch(bundler + url);
    return reply
      .type(asset.headers.get('content-type') ?? 'application/octet-stream')
      .send(Buffer.from(await asset.arrayBuffer()));
  });

  /** The website's own addresses, which are all that nobody else serves, start the app with a link. */
  server.setNotFoundHandler(async ({ method, url, headers }, reply) => {
    const isAddress = method === 'GET' && headers.accept?.includes('text/html') && !url.startsWith('/api/');
    if (!isAddress) return reply.code(404).send({ message: `No ${method} ${url}` });
    const scripts = bundler ? [bundle('index')] : await readStartScripts();
    return reply.type('text/html').send(page(settings(), loadInPhone(scripts)));
  });
}
