import initCanvasKit, { type CanvasKit, type Path, type PathOp } from 'canvaskit-wasm';
import type { Drawing } from '../../assets-src/drawing';
import { movePoints, windForFont } from './path-data';

/** Turns drawings into closed outlines, the only thing a font glyph can hold. */
export class Outliner {
  private constructor(private readonly kit: CanvasKit) {}

  static async create() {
    return new Outliner(await initCanvasKit());
  }

  /** The area that a drawing covers, as one path on the drawing's grid scaled by `scale`. */
  outline({ line, solid, cut }: Drawing, pen: number, scale = 1): string {
    const { PathOp } = this.kit;
    const inked = solid ? this.accent(solid, cut, pen) : this.path('M0 0');
    const all = line ? this.combine(inked, this.stroke(line, pen), PathOp.Union) : inked;
    return this.print(all, scale);
  }

  /** A filled accent with its sign drawn out of it. */
  knockOut(solid: string, cut: string, pen: number): string {
    return this.print(this.accent(solid, cut, pen), 1);
  }

  private accent(solid: string, cut: string | undefined, pen: number) {
    const area = this.simplify(this.path(solid));
    return cut ? this.combine(area, this.stroke(cut, pen * CUT_SHARE), this.kit.PathOp.Difference) : area;
  }

  private path(d: string) {
    const path = this.kit.Path.MakeFromSVGString(d);
    if (!path) throw new Error(`Not a path: ${d}`);
    return path;
  }

  private stroke(d: string, width: number) {
    const { StrokeCap, StrokeJoin } = this.kit;
    const stroked = this.path(d).makeStroked({
      width,
      cap: StrokeCap.Round,
      join: StrokeJoin.Round,
      precision: 2,
    });
    if (!stroked) throw new Error(`Cannot outline ${d}`);
    return this.simplify(stroked);
  }

  private simplify(path: Path) {
    return this.combine(path, this.path('M0 0'), this.kit.PathOp.Union);
  }

  private combine(one: Path, two: Path, op: PathOp) {
    const combined = this.kit.Path.MakeFromOp(one, two, op);
    if (!combined) throw new Error('Cannot combine outlines');
    return combined;
  }

  private print(path: Path, scale: number) {
    const digits = scale > 1 ? 0 : 2;
    const wound = windForFont(path.toSVGString(), (contour, x, y) => this.path(contour).contains(x, y));
    return movePoints(wound, (x, y) => [x, y].map((value) => Number((value * scale).toFixed(digits))));
  }
}

/** Signs drawn out of an accent are a little finer than the lines around it. */
const CUT_SHARE = 0.85;
