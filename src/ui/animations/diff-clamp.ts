interface Range {
  min: number;
  max: number;
  lastInputVal: number;
  emitValue: number;
}

/** Moves an output with the changes of an input, within its range: a change of direction counts at once. */
export function followChange({ min, max, lastInputVal, emitValue }: Range, input: number): number {
  'worklet';
  return Math.min(max, Math.max(min, emitValue + input - lastInputVal));
}

/** For bars that slide away by as much as a list is scrolled. Callers may set the fields to snap to a place. */
export class AnimatedDiffClamp implements Range {
  lastInputVal: number;
  emitValue: number;

  constructor(
    startValue: number,
    public min: number,
    public max: number,
  ) {
    this.lastInputVal = startValue;
    this.emitValue = startValue;
  }

  getValue(input: number): number {
    this.emitValue = followChange(this, input);
    this.lastInputVal = input;
    return this.emitValue;
  }
}

/** The clamp is made on the first call; later calls get the same one, whatever they ask for. */
export function createDiffClamp() {
  let clamp: AnimatedDiffClamp | undefined;
  return (startValue: number, min: number, max: number): AnimatedDiffClamp => {
    clamp ??= new AnimatedDiffClamp(startValue, min, max);
    return clamp;
  };
}
