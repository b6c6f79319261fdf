/*
 * Answers for configurations, the PDF of the terms, lobbies, pages, SEO texts and translations.
 * Apart from the translations, which are read from disk, the content is built in code on each
 * request. The file name carries language and market, as in name_fi_FI.json.
 */
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { FastifyInstance } from 'fastify';
import { deepMerge } from '../../src/core/utils/objects';
import { globalConfigs, marketConfigs } from '../content/configs';
import { buildSeoPage, buildStaticPage } from '../content/documents';
import { inWordsOf } from '../content/languages';
import { buildLobby } from '../content/lobbies';
import { TERMS } from '../content/terms';
import { buildTermsPdf } from '../content/terms-pdf';
import type { World } from '../world/world';

const content = join(__dirname, '../content');

/** The static-files origin: configuration, translations, pages, lobbies. */
export function serveStaticFiles(server: FastifyInstance, world: World): void {
  server.get<{ Params: { file: string } }>('/configs/:file', async ({ params }, reply) => {
    const name = params.file.replace(/\.json$/, '');
    const [, stem = name, iso2, market] = name.match(/^(.*)_([a-z]{2})_([A-Z]{2,3})$/) ?? [];
    // The whole name is tried before the stem, so an entry for one market goes before the common
    // one. For "x_fi_FI" that means x_fi_FI first and x last.
    const config = globalConfigs[name] ?? marketConfigs[name] ?? marketConfigs[stem];
    return config
      ? config(world, { iso2, market })
      : reply.code(404).send({ message: `No configuration ${name}` });
  });

  server.get(TERMS.link, async (_, reply) => reply.type('application/pdf').send(buildTermsPdf()));

  // All three builders take a name and a locale, so one loop can serve them.
  const localised = {
    lobby: (name: string, locale?: string) => buildLobby(name, world.games, locale),
    pages: buildStaticPage,
    seo: buildSeoPage,
  };
  for (const [folder, build] of Object.entries(localised)) {
    server.get<{ Params: { file: string } }>(`/${folder}/:file`, async ({ params }, reply) => {
      const [, name = '', iso2 = '', market = ''] =
        params.file.match(/^(.*)_([a-z]{2})_([A-Z]{2,3})\.json$/) ?? [];
      const page = build(name, `${iso2}_${market}`);
      return page
        ? inWordsOf({ iso2, market }, page)
        : reply.code(404).send({ message: `No ${name} in ${folder}` });
    });
  }

  server.get<{ Params: { file: string } }>('/translations/:file', async ({ params }, reply) => {
    // The locale becomes part of a path on disk, so only names of the form fi_FI.json get through.
    const locale = params.file.match(/^([a-z]{2}_[A-Z]{2,3})\.json$/)?.[1];
    if (!locale) return reply.code(404).send({ message: 'No such locale' });
    return readTranslations(locale);
  });
}

/** A market's table is the English one with its own texts laid over it, so that no text is ever missing. */
async function readTranslations(locale: string): Promise<Record<string, unknown>> {
  const read = async (name: string) => {
    // A market without a file counts as an empty table and gets the English texts. A file that is
    // not valid JSON still fails.
    const text = await readFile(`${content}/translations/${name}.json`, 'utf8').catch(() => '{}');
    return JSON.parse(text) as Record<string, unknown>;
  };
  // The order counts: the market's own texts come second and replace the English ones.
  return deepMerge(await read('en_ROW'), await read(locale));
}
