import * as pictures from './pictures';

/** Every picture of the app by name: an SVG document as text. */
export const SVGS: Readonly<Record<string, string | undefined>> = { ...pictures };
