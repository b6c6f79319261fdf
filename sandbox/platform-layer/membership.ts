/** Nothing is really sent: this is the code in every message. */
export const ONE_TIME_CODE = '123456';

/** What the platform layer keeps of a player beside the account platform. */
export interface Membership {
  /** The second factor of a login; without one the password is enough. */
  secondFactor?: { type: 'APP' | 'OTP'; secret: string };
  /** A factor being set up, until a first code proves it. */
  enrolment?: Membership['secondFactor'];
  /** Why no login is possible. */
  closedFor?: { errorCode: number | string; categoryChangeReason?: string };
  acknowledgedTerms: string[];
  custom: Record<string, unknown>;
  /** Offers that the player has joined, claimed or turned down, by kind and id, as in "raffle 12". */
  joined: Set<string>;
  taken: Set<string>;
  /** Slugs, the latest first. */
  lastPlayed: string[];
  kycChecks: string[];
  btag?: string;
}

export const openMembership = (): Membership => ({
  acknowledgedTerms: ['2026-1'],
  custom: {},
  joined: new Set(),
  taken: new Set(),
  lastPlayed: [],
  kycChecks: [],
});
