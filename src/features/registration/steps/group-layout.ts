import type { TextStyle, ViewStyle } from 'react-native';
import type { RegistrationField } from '#/api/platform-layer/registration';

/** A field with its part of the row, in per cent. */
export interface Cell {
  field: RegistrationField;
  flexBasis: number;
}

/** Written as a class name, such as "fb-50". */
export const getFlexBasisValue = (cssClassname = '') => Number(/fb-(\d+)/.exec(cssClassname)?.[1] ?? 100);

/** Fills row after row; the last field of each takes what is left of it. */
export function calculateFieldsPositions(fields: readonly RegistrationField[]): Cell[][] {
  const rows: Cell[][] = [];
  let sum = Number.POSITIVE_INFINITY;
  for (const field of fields) {
    const flexBasis = getFlexBasisValue(field.cssClassname);
    if (sum + flexBasis > 100) {
      rows.push([]);
      sum = 0;
    }
    rows.at(-1)?.push({ field, flexBasis });
    sum += flexBasis;
  }
  return rows.map(fillUp);
}

function fillUp(row: Cell[]): Cell[] {
  const others = row.slice(0, -1);
  const taken = others.reduce((sum, { flexBasis }) => sum + flexBasis, 0);
  return [...others, ...row.slice(-1).map((last) => ({ ...last, flexBasis: 100 - taken }))];
}

/** The outer corners of the block that a cell lies at. */
export function getCorners(rows: readonly Cell[][], row: number, column: number) {
  const isFirst = column === 0;
  const isLast = column === (rows[row]?.length ?? 0) - 1;
  const isTop = row === 0;
  const isBottom = row === rows.length - 1;
  return {
    isLast,
    isBottom,
    topLeft: isTop && isFirst,
    topRight: isTop && isLast,
    bottomLeft: isBottom && isFirst,
    bottomRight: isBottom && isLast,
  };
}

/** Neighbours share a line: each cell draws the ones above and before it, the outer ones also the rest. */
export function getCellStyles(
  { isLast, isBottom, topLeft, topRight, bottomLeft, bottomRight }: ReturnType<typeof getCorners>,
  { width, radius }: { width: number; radius: number },
): { cell: ViewStyle; field: TextStyle } {
  const corners = {
    borderTopLeftRadius: topLeft ? radius : 0,
    borderTopRightRadius: topRight ? radius : 0,
    borderBottomLeftRadius: bottomLeft ? radius : 0,
    borderBottomRightRadius: bottomRight ? radius : 0,
  };
  return {
    cell: {
      borderTopWidth: width,
      borderLeftWidth: width,
      borderRightWidth: isLast ? width : 0,
      borderBottomWidth: isBottom ? width : 0,
      ...corners,
    },
    field: corners,
  };
}
