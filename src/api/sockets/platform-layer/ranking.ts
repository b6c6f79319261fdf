import type { Id } from '#/core/served/shapes';

interface Ranked {
  externalUserId: Id;
  /** From 1. */
  position?: number;
}

/** Who has no position comes last. */
export function insertAtPosition<Row extends Ranked>(rows: Row[], row: Row): void {
  rows.splice(row.position ? row.position - 1 : rows.length, 0, row);
}

/** Gives the player's row its new values and place; false when the player is not among the rows. */
export function moveToPosition<Row extends Ranked>(rows: Row[], row: Row): boolean {
  const index = rows.findIndex(({ externalUserId }) => externalUserId === row.externalUserId);
  const [known] = index < 0 ? [] : rows.splice(index, 1);
  if (known) insertAtPosition(rows, { ...known, ...row });
  return Boolean(known);
}
