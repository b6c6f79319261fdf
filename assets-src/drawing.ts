/**
 * One drawing in one colour. `line` is drawn with the round pen of its set, `solid` is the filled accent,
 * `cut` is drawn out of the accent with a finer pen, and `soft` lies behind as a faint shade.
 */
export interface Drawing {
  line?: string;
  solid?: string;
  cut?: string;
  soft?: string;
  /** Glints in a second colour, for those who draw a symbol in layers. */
  highlights?: readonly string[];
}
