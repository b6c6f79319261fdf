const opened = Date.now();

/** Offers run from the start of the sandbox, so that there is always something about to begin or to end. */
export const inHours = (hours: number) => new Date(opened + hours * 3_600_000).toISOString();
