type Segment = { command: string; points: number[][] };

const read = (contour: string): Segment[] =>
  [...contour.matchAll(/([MLQC])([^MLQCZ]*)/g)].map(([, command = '', numbers = '']) => {
    const values = (numbers.match(/-?[\d.]+(e-?\d+)?/g) ?? []).map(Number);
    return {
      command,
      points: Array.from({ length: values.length / 2 }, (_, i) => values.slice(2 * i, 2 * i + 2)),
    };
  });

const write = (segments: Segment[]) =>
  `${segments.map(({ command, points }) => command + points.map((point) => point.join(' ')).join(' ')).join('')}Z`;

function reverse(segments: Segment[]): Segment[] {
  const points = segments.flatMap((segment) => segment.points).reverse();
  const [start = [], ...rest] = points;
  const commands = segments.slice(1).reverse();
  return [
    { command: 'M', points: [start] },
    ...commands.map((s) => ({ ...s, points: rest.splice(0, s.points.length) })),
  ];
}

const isClockwise = (segments: Segment[]) => {
  const points = segments.flatMap((segment) => segment.points);
  return (
    points.reduce((sum, [x = 0, y = 0], i) => {
      const [nextX = 0, nextY = 0] = points[(i + 1) % points.length] ?? [];
      return sum + x * nextY - nextX * y;
    }, 0) > 0
  );
};

/** The same path with every point moved. It takes absolute paths of lines and curves only. */
export const movePoints = (path: string, move: (x: number, y: number) => number[]) =>
  path
    .split(/(?=M)/)
    .map((contour) =>
      write(read(contour).map((s) => ({ ...s, points: s.points.map(([x = 0, y = 0]) => move(x, y)) }))),
    )
    .join('');

/**
 * Fonts fill by winding, path operations answer in even-odd order: outer contours are turned clockwise
 * and the holes in them the other way.
 */
export function windForFont(
  path: string,
  contains: (contour: string, x: number, y: number) => boolean,
): string {
  const contours = path.split(/(?=M)/).filter((contour) => /[LQC]/.test(contour));
  return contours
    .map((contour) => {
      const segments = read(contour);
      const [x = 0, y = 0] = segments[0]?.points[0] ?? [];
      const depth = contours.filter((other) => other !== contour && contains(other, x, y)).length;
      return write(isClockwise(segments) === (depth % 2 === 0) ? segments : reverse(segments));
    })
    .join('');
}
