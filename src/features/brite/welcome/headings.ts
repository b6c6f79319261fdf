/*
 * Picks the texts out of a welcome slide and assigns them by position to the three heading lines
 * of the bank's box.
 */
import type { BannerElement } from '#/api/platform-layer/promotions';
import { BannerComponentsEnum } from '#/features/home/entry';
import { getHeadingByPosition } from '../rules/banner-heading';

export interface Headings {
  byline?: string;
  headline?: string;
  subline?: string;
}

/** The texts of a welcome slide, as the bank's box shows them. */
export function getHeadings(slide: readonly BannerElement[] = []): Headings {
  // Filters and narrows in one step: an element of another type, or with content that is no
  // string, gives an empty list and so disappears.
  const texts = slide.flatMap(({ type, position, content }) =>
    type === BannerComponentsEnum.TextComponent && typeof content === 'string' ? [{ position, content }] : [],
  );
  return {
    byline: getHeadingByPosition(texts, 0),
    headline: getHeadingByPosition(texts, 1),
    subline: getHeadingByPosition(texts, 2),
  };
}
