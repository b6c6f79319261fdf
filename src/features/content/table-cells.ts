const ENTITIES = new Map([
  ['&nbsp;', ' '],
  ['&lt;', '<'],
  ['&gt;', '>'],
  ['&amp;', '&'],
  ['&quot;', '"'],
  ['&apos;', "'"],
]);

/** One pass: what a replacement yields is not read again. */
export const decodeHtmlEntities = (text: string): string =>
  text.replace(/&[a-z]+;/g, (entity) => ENTITIES.get(entity) ?? entity);

export const cellText = (value: unknown): string => {
  if (value === undefined || value === null) return '';
  return typeof value === 'string' ? decodeHtmlEntities(value.trim()) : String(value);
};
