/** Slugs and ids may come from a link: whatever they hold stays one segment of the path. */
export function pathSegment(value: string | number): string {
  const segment = encodeURIComponent(value);
  if (['', '.', '..'].includes(segment)) throw new Error(`"${value}" is no path segment`);
  return segment;
}
