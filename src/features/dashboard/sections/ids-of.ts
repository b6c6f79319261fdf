import type { DashboardSectionProps } from '#/api/platform-layer/dashboard';
import type { Id } from '#/core/served/shapes';

/** What a block lists, in its order. */
export const idsOf = (content: DashboardSectionProps['childrenContent']): Id[] =>
  content?.items?.flatMap(({ id }) => id ?? []) ?? [];
