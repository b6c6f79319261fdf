import type { StaticContentElement } from '#/core/static-config/types';
import { foreignTags, hasTag } from './content-tags';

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
  const isForeign = (child: StaticContentElement | null) => {
    const tags = child?.type === 'FloatingBanner' && child.props?.floatingBannerTags;
    return Array.isArray(tags) && hasTag(tags, foreignTags(isLoggedIn));
  };
  return { ...page, props: { ...page.props, children: children.filter((child) => !isForeign(child)) } };
}
