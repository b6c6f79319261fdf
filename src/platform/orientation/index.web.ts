/** A browser window keeps the shape that its owner gives it. */
export const lockPortrait = async (): Promise<void> => {};

export const unlockOrientation = async (): Promise<void> => {};
