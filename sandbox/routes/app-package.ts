/*
 * Streams app packages from memory in parts of 64 KiB with a pause after each, and lets a broken
 * download go on from a given byte.
 */
import { Readable } from 'node:stream';
import { setTimeout as wait } from 'node:timers/promises';
import type { FastifyInstance } from 'fastify';
import { appPackage } from '../content/app-package';
import type { World } from '../world/world';

const PART = 64 * 1024;

/** The app's packages beside the store, at the pace of a phone's network. */
export function serveAppPackages(server: FastifyInstance, world: World): void {
  server.get<{ Params: { file: string } }>('/ext/download/apps/:file', async ({ params, headers }, reply) => {
    const whole = appPackage.files.get(params.file);
    if (!whole) return reply.code(404).send({ message: `No package ${params.file}` });
    // Only the open form 'bytes=N-' is understood; any other range, or none, starts at 0 and gets
    // the whole file with a 200.
    const start = Number(headers.range?.match(/^bytes=(\d+)-$/)?.[1] ?? 0);
    const content = whole.subarray(start);
    if (start) {
      // For 'bytes=100-' of 1000 bytes this says 'bytes 100-999/1000', and the content length is
      // 900.
      reply.code(206).header('content-range', `bytes ${start}-${whole.length - 1}/${whole.length}`);
    }
    return reply
      .type('application/octet-stream')
      .header('content-length', content.length)
      .send(Readable.from(inParts(content, world)));
  });
}

async function* inParts(content: Uint8Array, world: World) {
  for (let at = 0; at < content.length; at += PART) {
    yield content.subarray(at, at + PART);
    await wait(world.packagePace);
  }
}
