import { stripHtml } from '#/ui/html/strip-html';

interface BannerText {
  position?: number;
  content?: string | null;
}

/** One line of the welcome banner: the one above, the headline or the one below. */
export const getHeadingByPosition = (items: readonly BannerText[] | undefined, position: number) =>
  stripHtml(items?.find((item) => item.position === position)?.content ?? undefined);
