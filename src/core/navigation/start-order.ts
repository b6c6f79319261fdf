/** What comes up by itself after a start, in this order; each waits until the player is through with the one before. */
export const START_ORDER = {
  /**
   * For players who have no destination of their own yet. A new language starts the app anew, after which a login that
   * had been declined would be offered again, so it comes first. The missing details are a duty once they are due:
   * unlike the two sheets they also open over what the player has opened meanwhile.
   */
  offers: ['language', 'login', 'missingDetails'],
  /** Nothing else opens over these, and none can be passed. The stored destination is followed after them. */
  duties: ['identity', 'terms', 'details', 'regulator'],
  /** One at a time, once nothing lies above the tabs. */
  later: ['update', 'news'],
} as const;

export type StartOffer = (typeof START_ORDER.offers)[number];
export type StartDuty = (typeof START_ORDER.duties)[number];
export type LaterStep = (typeof START_ORDER.later)[number];
