/** Path data of the forms that the drawings share. */

type Point = readonly [x: number, y: number];

const round = (value: number) => Math.round(value * 100) / 100;

export const circle = (x: number, y: number, r: number) =>
  `M${round(x - r)} ${y}a${r} ${r} 0 1 1 ${round(2 * r)} 0a${r} ${r} 0 1 1 ${round(-2 * r)} 0z`;

export const box = (x: number, y: number, width: number, height: number, r: number) =>
  `M${x + r} ${y}h${width - 2 * r}a${r} ${r} 0 0 1 ${r} ${r}v${height - 2 * r}a${r} ${r} 0 0 1 ${-r} ${r}` +
  `h${2 * r - width}a${r} ${r} 0 0 1 ${-r} ${-r}v${2 * r - height}a${r} ${r} 0 0 1 ${r} ${-r}z`;

/** A closed polygon whose corners are softened over `radius` units of each side. */
export function polygon(points: readonly Point[], radius: number): string {
  const corners = points.map((corner, i) => {
    const towards = ([x, y]: Point) => {
      const [dx, dy] = [x - corner[0], y - corner[1]];
      // Two corners may lie on one point.
      const share = Math.min(0.5, radius / (Math.hypot(dx, dy) || 1));
      return `${round(corner[0] + dx * share)} ${round(corner[1] + dy * share)}`;
    };
    const before = points[(i + points.length - 1) % points.length] ?? corner;
    const after = points[(i + 1) % points.length] ?? corner;
    return `${towards(before)}Q${round(corner[0])} ${round(corner[1])} ${towards(after)}`;
  });
  return `M${corners.join('L')}z`;
}

const around = (x: number, y: number, radii: readonly number[], count: number, turn = 0): Point[] =>
  Array.from({ length: count }, (_, i) => {
    const angle = ((i / count) * 360 + turn - 90) * (Math.PI / 180);
    const r = radii[i % radii.length] ?? 0;
    return [x + r * Math.cos(angle), y + r * Math.sin(angle)];
  });

export const star = (x: number, y: number, r: number) => polygon(around(x, y, [r, r * 0.5], 10), r * 0.14);

export const gear = (x: number, y: number, r: number) =>
  polygon(around(x, y, [r, r, r * 0.76, r * 0.76], 32, -5.6), r * 0.1);

/** The four-pointed glint that marks the brand. */
export const sparkle = (x: number, y: number, r: number) => {
  const k = round(r * 0.16);
  return (
    `M${x} ${round(y - r)}Q${round(x + k)} ${round(y - k)} ${round(x + r)} ${y}Q${round(x + k)} ${round(y + k)} ${x} ${round(y + r)}` +
    `Q${round(x - k)} ${round(y + k)} ${round(x - r)} ${y}Q${round(x - k)} ${round(y - k)} ${x} ${round(y - r)}z`
  );
};

export const heart = (x: number, y: number, r: number) => {
  const at = (dx: number, dy: number) => `${round(x + dx * r)} ${round(y + dy * r)}`;
  return (
    `M${at(0, 0.95)}C${at(-0.45, 0.6)} ${at(-1.05, 0.2)} ${at(-1.05, -0.35)}C${at(-1.05, -1)} ${at(-0.3, -1.1)} ${at(0, -0.5)}` +
    `C${at(0.3, -1.1)} ${at(1.05, -1)} ${at(1.05, -0.35)}C${at(1.05, 0.2)} ${at(0.45, 0.6)} ${at(0, 0.95)}z`
  );
};
