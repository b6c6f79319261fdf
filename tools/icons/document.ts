import type { Picture, Shape, Sketch } from '../../assets-src/picture';
import type { Outliner } from './outline';

const attributes = (values: Record<string, string | number | undefined>) =>
  Object.entries(values)
    .map(([name, value]) => (value === undefined ? '' : ` ${name}="${value}"`))
    .join('');

const path = ({ d, fill, stroke, width, opacity, transform }: Shape) =>
  `<path${attributes({
    d,
    fill,
    'fill-rule': fill && 'evenodd',
    'fill-opacity': opacity,
    stroke,
    'stroke-width': width,
    'stroke-linecap': stroke && 'round',
    'stroke-linejoin': stroke && 'round',
    transform,
  })}/>`;

/** A complete SVG document. */
export function documentOf({ size: [width, height], fluid, defs, shapes }: Picture): string {
  const own = fluid ? {} : { width, height };
  return (
    `<svg xmlns="http://www.w3.org/2000/svg"${attributes({ ...own, viewBox: `0 0 ${width} ${height}`, fill: 'none' })}>` +
    `${defs ? `<defs>${defs}</defs>` : ''}${shapes.map(path).join('')}</svg>`
  );
}

const ILLUSTRATION_PEN = 2.5;
const SHADE = 0.12;

/** Places a drawing on its canvas, in its one colour. */
export function pictureOf(sketch: Sketch, outliner: Outliner): Picture {
  const { size, grid = size, scale = 1, colour, drawing, pen = ILLUSTRATION_PEN, turn, defs } = sketch;
  const { line, solid, cut, soft } = drawing;
  const [x, y] = [(size[0] - grid[0] * scale) / 2, (size[1] - grid[1] * scale) / 2];
  const transform =
    [
      (x || y) && `translate(${x} ${y})`,
      scale !== 1 && `scale(${scale})`,
      turn && `rotate(${turn} ${grid[0] / 2} ${grid[1] / 2})`,
    ]
      .filter(Boolean)
      .join(' ') || undefined;
  if (sketch.outlined) {
    return { size, shapes: [{ d: outliner.outline(drawing, pen), fill: colour, transform }] };
  }
  const shapes: (Shape | false | undefined | '')[] = [
    soft && {
      d: soft,
      fill: colour,
      opacity: SHADE,
      transform: ['translate(4 4)', transform].filter(Boolean).join(' '),
    },
    line && { d: line, stroke: colour, width: pen, transform },
    solid && { d: cut ? outliner.knockOut(solid, cut, pen) : solid, fill: colour, transform },
  ];
  return { size, defs, shapes: shapes.filter((shape) => !!shape) };
}
