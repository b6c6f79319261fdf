import { StyleSheet, View } from 'react-native';
import { getLogger } from '#/core/logger/logger';
import { imageSource } from '#/core/remote-config/app-config';
import { readServed } from '#/core/served/read-served';
import { list, record } from '#/core/served/shapes';
import type { SeoPage } from '#/core/static-config/types';
import { ContentBoundary } from '#/ui/errors/ContentBoundary';
import type { TagsStyles } from '#/ui/html/html-styles';
import { ImgIx } from '#/ui/images/ImgIx';
import { LinearGradient } from '#/ui/layout/LinearGradient';
import { DEFAULT_BORDER_RADIUS, DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { SeoChildContentParser, type SeoElement, seoElement } from './SeoChildContentParser';

const HEADER = 'Header';
const LINE_CTA = 'LineCta';
const KINDS = ['Paragraph', 'Table', 'List', 'Image', 'ImageList', HEADER, LINE_CTA, 'Faq'];

const seoRoot = record({ children: list(seoElement) });
const seoParent = record({
  children: list(seoElement),
  background: imageSource,
  backgroundMobile: imageSource,
});

interface Props {
  /** The page's root. */
  content?: SeoPage;
  /** Further styles for the texts in all blocks of a kind. */
  componentProps?: Readonly<Record<string, { tagsStyles?: TagsStyles }>>;
}

/** A page that the operator writes for search engines, as native views. */
export function SeoContentParser({ content, componentProps = {} }: Props) {
  const { children = [] } = readServed(seoRoot, content?.props ?? {}, 'a content page');
  return children.map((element, position) => {
    const { type } = element;
    if (!KINDS.includes(type)) {
      getLogger().warnOnce(`[SeoPages] Unhandled component type: ${type}`);
      return null;
    }
    const own = Object.hasOwn(componentProps, type) ? componentProps[type] : undefined;
    return (
      // biome-ignore lint/suspicious/noArrayIndexKey: a block of a page has no other identity.
      <ContentBoundary key={position} name={type}>
        <SeoParentComponent {...element} tagsStyles={own?.tagsStyles} />
      </ContentBoundary>
    );
  });
}

function SeoParentComponent({ type, props, tagsStyles }: SeoElement & { tagsStyles?: TagsStyles }) {
  const {
    children = [],
    background,
    backgroundMobile,
  } = readServed(seoParent, props ?? {}, 'a content page');
  if (!children.length) return null;
  const isHeader = type === HEADER;
  const isLineCta = type === LINE_CTA;
  const isRaised = isHeader || isLineCta;
  const picture = backgroundMobile?.src || background?.src;
  return (
    <View style={isLineCta && styles.strip}>
      {isRaised && <LinearGradient style={[StyleSheet.absoluteFill, isLineCta && styles.rounded]} />}
      {picture && (
        <View style={StyleSheet.absoluteFill}>
          <ImgIx src={picture} resizeMode="cover" containerStyle={styles.filling} />
        </View>
      )}
      <View style={[styles.content, isRaised && styles.raised, isHeader && styles.header]}>
        <SeoChildContentParser
          content={isRaised ? arrange(children, isHeader) : children}
          tagsStyles={isRaised ? seoParentTagsStyles(isLineCta) : tagsStyles}
        />
      </View>
    </View>
  );
}

/** Paragraphs come last; in a header they are its terms. The buttons of a strip have a look of their own. */
function arrange(children: SeoElement[], isHeader: boolean): SeoElement[] {
  const marked = children.map((child) => {
    const mark = isHeader ? child.type === 'p' && 'isTnc' : child.type === 'Link' && 'isLineCta';
    return mark ? { ...child, props: { ...child.props, [mark]: true } } : child;
  });
  return [...marked.filter(({ type }) => type !== 'p'), ...marked.filter(({ type }) => type === 'p')];
}

const heading = { fontSize: scale(32), lineHeight: scale(40), fontWeight: '800' } as const;
const small = { fontSize: scale(16), lineHeight: scale(24) };

const seoParentTagsStyles = (isLineCta: boolean): TagsStyles => ({
  h1: heading,
  h2: heading,
  h3: heading,
  h4: heading,
  h5: heading,
  p: small,
  span: isLineCta ? { fontSize: scale(22), lineHeight: scale(30), textAlign: 'center' } : small,
});

const styles = StyleSheet.create({
  strip: { margin: scale(22) },
  rounded: { borderRadius: DEFAULT_BORDER_RADIUS },
  filling: { width: '100%', height: '100%' },
  content: { justifyContent: 'center', paddingHorizontal: DEFAULT_HORIZONTAL_PADDING },
  raised: { gap: scale(12), paddingVertical: scale(22) },
  header: { minHeight: scale(320) },
});
