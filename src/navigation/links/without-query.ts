/** For the log: links may carry one-time tokens behind their path. */
export const withoutQuery = (link: string): string => link.replace(/[?#].*$/s, '');
