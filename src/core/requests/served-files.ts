import { extractLocale } from '#/constants/markets';
import { served } from '#/core/served/read-served';
import type { Shape } from '#/core/served/shapes';
import type { ApiMeta } from './caches';

export interface ByLanguage {
  lang: string;
}

/** "/configs/app-config" becomes "/configs/app-config_fr_CA.json" for "fr-ca". */
export const localisedFile = (stem: string, lang: string) => `${stem}_${extractLocale(lang).join('_')}.json`;

/** A row of an endpoint table. */
interface FileRow<Argument, Content> {
  query: (argument: Argument) => { url: string };
  transformResponse: (answer: unknown, meta?: ApiMeta) => Content;
}

export const globalFile = <Content>(url: string, shape: Shape<Content>): FileRow<void, Content> => ({
  query: () => ({ url }),
  transformResponse: served(shape),
});

/** A file that each market has of its own; of some only a part is kept. */
export function marketFile<Content>(stem: string, shape: Shape<Content>): FileRow<ByLanguage, Content>;
export function marketFile<Content, Kept>(
  stem: string,
  shape: Shape<Content>,
  keep: (content: Content) => Kept,
): FileRow<ByLanguage, Kept>;
export function marketFile<Content>(
  stem: string,
  shape: Shape<Content>,
  keep: (content: Content) => unknown = (content) => content,
): FileRow<ByLanguage, unknown> {
  return {
    query: ({ lang }) => ({ url: localisedFile(stem, lang) }),
    transformResponse: (answer, meta) => keep(served(shape)(answer, meta)),
  };
}
