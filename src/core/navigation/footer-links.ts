import { isEmailLink } from './follow-link';
import { ROUTING_ARRAY } from './web-routes';

/** Whether a configured link leads anywhere; an empty one passes and does nothing. */
export function shouldIncludeLink(link?: string): boolean {
  if (link === undefined) return false;
  const isRoute = ROUTING_ARRAY.some(({ web }) => web.includes(link) || link.endsWith(web));
  return isRoute || isEmailLink(link) || link.includes('https');
}
