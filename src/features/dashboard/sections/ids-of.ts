import type { DashboardSectionProps } from '#/api/platform-layer/dashboard';

/** What a block lists, in its order. */
export const idsOf = (content: DashboardSectionProps['childrenContent']): (number | string)[] =>
  content?.items?.flatMap(({ id }) => id ?? []) ?? [];
