import type { ComponentType, ReactNode } from 'react';
import { getLogger } from '#/core/logger/logger';
import { readServed } from '#/core/served/read-served';
import { anything, list, record, type Served, type Shape, table, text } from '#/core/served/shapes';
import { ContentBoundary } from '#/ui/errors/ContentBoundary';
import type { TagsStyles } from '#/ui/html/html-styles';
import { StaticContentTable } from '../blocks/StaticContentTable';
import { SeoFaqComponent, SeoListComponent, seoFaq, seoList } from './lists';
import { SeoImageComponent, SeoImageListComponent, seoImage, seoImageList } from './pictures';
import { SeoCtaComponent, seoCta } from './SeoCtaComponent';
import { SeoTextComponent, seoText } from './SeoTextComponent';

export const seoElement = record({ type: text, props: table(anything) }, ['type']);
export type SeoElement = Served<typeof seoElement>;

const seoTable = record({ data: list(table(anything)), columns: table(anything), order: list(text) });

type Draw = (props: object, tagsStyles: TagsStyles | undefined) => ReactNode;

/** Each kind takes of its element what it can use. */
const kind =
  <Props extends object>(shape: Shape<Props>, Component: ComponentType<Props>): Draw =>
  (props) => <Component {...readServed(shape, props, 'a content page')} />;

const textOf =
  (tag: string): Draw =>
  (props, tagsStyles) => (
    <SeoTextComponent {...readServed(seoText, props, 'a content page')} type={tag} tagsStyles={tagsStyles} />
  );

const kinds = new Map<string, Draw>([
  ...['h1', 'h2', 'h3', 'h4', 'h5', 'p', 'span'].map((tag) => [tag, textOf(tag)] as const),
  ['Link', kind(seoCta, SeoCtaComponent)],
  ['ImageComponent', kind(seoImage, SeoImageComponent)],
  ['ImageListComponent', kind(seoImageList, SeoImageListComponent)],
  ['ListComponent', kind(seoList, SeoListComponent)],
  ['TableComponent', kind(seoTable, StaticContentTable)],
  ['FaqComponent', kind(seoFaq, SeoFaqComponent)],
]);

interface Props {
  content: SeoElement[];
  tagsStyles?: TagsStyles;
}

/** What stands in a block. */
export const SeoChildContentParser = ({ content, tagsStyles }: Props) =>
  content.map(({ type, props = {} }, position) => {
    const draw = kinds.get(type);
    if (!draw) getLogger().warnOnce(`[SeoPages] Unhandled component child type: ${type}`);
    return (
      // biome-ignore lint/suspicious/noArrayIndexKey: an element of a page has no other identity.
      <ContentBoundary key={position} name={type}>
        {draw?.(props, tagsStyles)}
      </ContentBoundary>
    );
  });
