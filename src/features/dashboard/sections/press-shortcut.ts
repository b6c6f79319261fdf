import { ELEMENT_ID, ELEMENTS_CATEGORY } from '#/constants/tracking';
import { trackElement } from '#/core/events/track-element';
import { followLink, openOutside } from '#/core/navigation/follow-link';

/** Web addresses leave the app, also those of the brand's own website. */
export function userDashboardShortcutPressHandler({ url }: { url?: string }): void {
  if (!url) return;
  trackElement(ELEMENTS_CATEGORY.DASHBOARD, ELEMENT_ID.SHORTCUT, { url });
  if (url.startsWith('http')) openOutside(url);
  else followLink(url, { fallback: null });
}
