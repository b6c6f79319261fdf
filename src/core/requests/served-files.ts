import { extractLocale } from '#/constants/markets';
import { served } from '#/core/served/read-served';
import type { Shape } from '#/core/served/shapes';
import type { ApiMeta, BaseQueryArgs, Patience } from './caches';

export interface ByLanguage {
  lang: string;
}

/** "/configs/app-config" becomes "/configs/app-config_fr_CA.json" for "fr-ca". */
export const localisedFile = (stem: string, lang: string) => `${stem}_${extractLocale(lang).join('_')}.json`;

/** A row of an endpoint table. */
interface FileRow<Argument, Content> {
  query: (argument: Argument) => BaseQueryArgs;
  transformResponse: (answer: unknown, meta?: ApiMeta) => Content;
}

export const globalFile = <Content>(
  url: string,
  patience: Patience,
  shape: Shape<Content>,
): FileRow<void, Content> => ({
  query: () => ({ url, patience }),
  transformResponse: served(shape),
});

/** A file that each market has of its own; of some only a part is kept. */
export function marketFile<Content>(
  stem: string,
  patience: Patience,
  shape: Shape<Content>,
): FileRow<ByLanguage, Content>;
export function marketFile<Content, Kept>(
  stem: string,
  patience: Patience,
  shape: Shape<Content>,
  keep: (content: Content) => Kept,
): FileRow<ByLanguage, Kept>;
export function marketFile<Content>(
  stem: string,
  patience: Patience,
  shape: Shape<Content>,
  keep: (content: Content) => unknown = (content) => content,
): FileRow<ByLanguage, unknown> {
  return {
    query: ({ lang }) => ({ url: localisedFile(stem, lang), patience }),
    transformResponse: (answer, meta) => keep(served(shape)(answer, meta)),
  };
}
