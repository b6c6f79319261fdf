/** The next multiple of the step at or above the value. */
export const roundValueToClosest = (value: number, step: number) => roundToStep(value, step, Math.ceil);

/** The multiple of the step nearest to the value. */
export const roundValueToLower = (value: number, step: number) => roundToStep(value, step, Math.round);

function roundToStep(value: number, step: number, round: (steps: number) => number): number {
  return Number.isFinite(step) && step !== 0 ? round(value / step) * step : value;
}

export const calculatePercentage = (percentage: number, value: number) =>
  Number(((percentage / 100) * value).toFixed(2));

/** Back-office amounts may arrive as texts or not at all; 0 stands for what is no number. */
export const handleNumericValue = (value: unknown) => Number(value) || 0;
