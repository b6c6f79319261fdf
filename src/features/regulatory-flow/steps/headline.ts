import { scale } from '#/ui/theme/sizes';

/** How a step says what it is about. */
export const headline = { fontSize: scale(15), marginBottom: scale(15) };
