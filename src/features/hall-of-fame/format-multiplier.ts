/** What a win was to its stake, to two decimals; a missing value leaves the sign. */
export const formatMultiplier = (multiplier = 0) => `${Math.round(multiplier * 100) / 100 || ''}x`;
