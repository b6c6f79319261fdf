import { OSTRIXLAYER_DISPLAY_TAG_KEY, OSTRIXLAYER_TARGET_KEY } from '#/constants/content';
import type { StaticContentElement } from '#/core/static-config/types';

/** The page's path on the static-files origin; nothing when it would lead to another host. */
export function promotionFilePath(publishPath: string): string | undefined {
  const start = publishPath.indexOf('/promotions');
  const path = publishPath.slice(Math.max(start, 0));
  return /^\/(?![/\\])/.test(path) ? path : undefined;
}

/** Drops the floating banners that are meant for the web or for the other login state. */
export function withoutForeignBanners(page: StaticContentElement, isLoggedIn: boolean): StaticContentElement {
  const children = page.props?.children;
  if (!Array.isArray(children)) return page;
  const foreignTags = [
    `${OSTRIXLAYER_DISPLAY_TAG_KEY}:web-only`,
    `${OSTRIXLAYER_TARGET_KEY}:${isLoggedIn ? 'logged-out' : 'logged-in'}`,
  ];
  const isForeign = (child: StaticContentElement | null) => {
    const tags = child?.type === 'FloatingBanner' && child.props?.floatingBannerTags;
    return Array.isArray(tags) && tags.some((tag) => foreignTags.includes(tag?.name));
  };
  return { ...page, props: { ...page.props, children: children.filter((child) => !isForeign(child)) } };
}
