import type { ComponentType } from 'react';
import type { DashboardSectionProps } from '#/api/platform-layer/dashboard';
import type { DashboardResourceType } from '#/constants/content';

/** What draws a block of the dashboard, by its type. Blocks of other types are not shown. */
export const SECTION_COMPONENTS: Partial<
  Record<DashboardResourceType, ComponentType<DashboardSectionProps>>
> = {};
