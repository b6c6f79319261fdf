import {
  OSTRIXLAYER_DISPLAY_TAG_KEY,
  OSTRIXLAYER_DISPLAY_TAG_VALUES,
  OSTRIXLAYER_TARGET_KEY,
  OSTRIXLAYER_TARGET_VALUES,
} from '#/constants/content';

/** With these the operator says whom a piece of content is for. */
type ContentTags = readonly ({ name?: string } | null)[];

const WEB_ONLY = `${OSTRIXLAYER_DISPLAY_TAG_KEY}:${OSTRIXLAYER_DISPLAY_TAG_VALUES.WEB_ONLY}`;

export const targetTag = (target: keyof typeof OSTRIXLAYER_TARGET_VALUES) =>
  `${OSTRIXLAYER_TARGET_KEY}:${OSTRIXLAYER_TARGET_VALUES[target]}`;

/** What is for the web only, or for the other login state. */
export const foreignTags = (isLoggedIn: boolean): string[] => [
  WEB_ONLY,
  targetTag(isLoggedIn ? 'LOGGED_OUT' : 'LOGGED_IN'),
];

export const hasTag = (tags: ContentTags | undefined, names: readonly string[]): boolean =>
  Boolean(tags?.some((tag) => names.includes(tag?.name ?? '')));

export const isWebOnly = (tags: ContentTags | undefined) => hasTag(tags, [WEB_ONLY]);
