import type { DashboardResourceType } from '#/constants/content';
import { id, list, number, record, type Served, text, word } from '#/core/served/shapes';

const icon = record({ src: text });

/** What a block lists: records known by their id, shortcuts or notices. */
const item = record({
  id,
  title: text,
  url: text,
  icon,
  tags: list(record({ name: text })),
  component: text,
});
export type DashboardItem = Served<typeof item>;

const placeholderCard = record({ icon, description: text });

/** The settings of all types of blocks together; each reads its own. */
const meta = record({
  categories: list(id),
  tags: list(id),
  sorting: text,
  item: record({ id }),
  partialResults: placeholderCard,
  noResults: placeholderCard,
  hallOfFame: list(record({ id }, ['id'])),
  winCount: number,
});

const dashboardResource = record(
  { id, type: word<DashboardResourceType>(), title: text, meta, children: record({ items: list(item) }) },
  ['id', 'type'],
);
/** A block of the player's dashboard. */
export type DashboardResource = Served<typeof dashboardResource>;

export const dashboard = record({ resources: list(dashboardResource) }, ['resources']);

/** What every section of the dashboard is given of its block. */
export interface DashboardSectionProps {
  title?: string;
  meta?: DashboardResource['meta'];
  childrenContent?: DashboardResource['children'];
}
