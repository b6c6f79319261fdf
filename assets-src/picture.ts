import type { Drawing } from './drawing';

export interface Shape {
  d: string;
  fill?: string;
  stroke?: string;
  width?: number;
  opacity?: number;
  transform?: string;
}

/** A picture with its own size and literal colours. */
export interface Picture {
  size: readonly [width: number, height: number];
  /** Sized by its callers alone. */
  fluid?: boolean;
  defs?: string;
  shapes: readonly Shape[];
}

/** A drawing in one colour; `outlined` leaves no strokes, so that a caller's own stroke can run around it. */
export interface Sketch {
  size: readonly [width: number, height: number];
  /** The field it was drawn on, when that is not its size. */
  grid?: readonly [width: number, height: number];
  scale?: number;
  colour: string;
  drawing: Drawing;
  pen?: number;
  turn?: number;
  outlined?: boolean;
  defs?: string;
}

export const BLACK = '#000000';
export const DARK = '#2F2F2F';
export const YELLOW = '#FBCD2B';
export const WHITE = 'white';

export const gold = (id: string, direction = 'x1="0" y1="0" x2="1" y2="1"') =>
  `<linearGradient id="${id}" ${direction}><stop stop-color="#FFDC86"/><stop offset="0.550621" stop-color="#FFAD7B"/>` +
  '<stop offset="1" stop-color="#FFD492"/></linearGradient>';
