/** The page's own address stands for a plain start; anything behind it is a link, which a reload does not follow again. */
export async function getStartLink(): Promise<string | null> {
  const { href, pathname, search } = window.location;
  if (pathname === '/' && !search) return null;
  window.history.replaceState(null, '', '/');
  return href;
}
