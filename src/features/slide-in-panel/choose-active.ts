/** For a tab that shows one of several; the place is kept while the panel is closed. */
export interface SteppingProps {
  activeWidgetIndex: number;
  setActiveWidgetIndex: (index: number) => void;
}

/** What had not ended when the list arrived, and which of it to show: the last when the list has become shorter. */
export function chooseActive<Item extends { expiresAt?: string }>(
  items: readonly Item[] = [],
  arrivedAt = 0,
  activeWidgetIndex = 0,
) {
  const active = items.filter(({ expiresAt = '' }) => Date.parse(expiresAt) > arrivedAt);
  const index = Math.max(0, Math.min(activeWidgetIndex, active.length - 1));
  return { active, index, shown: active[index] };
}
