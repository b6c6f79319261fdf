/** Scheme, host and port; empty for anything that is no web address. */
export const originOf = (url: string): string => /^https?:\/\/[^/?#]+/i.exec(url)?.[0].toLowerCase() ?? '';

export const withoutQuery = (url: string): string => url.replace(/[?#].*$/s, '');
