import type { Legislation } from '#/constants/legislations';

/** Who the player is to the front end; no fields for a player who is not logged in. */
export interface UserLocalisationPayload {
  country?: string;
  /** "MISSING" when the profile names a country without a state. */
  countryRegion?: string;
  language?: string;
  jurisdiction?: string;
}

export interface UserLocalisation {
  market?: string;
  license?: Legislation | '' | null;
}

/** The player's record at the back office. */
export interface UserProfile {
  status?: string;
  errorCode?: string | null;
  ecrExternalID?: string;
  emailId?: string;
  firstName?: string;
  lastName?: string;
  dob?: string;
  phoneIsdCode?: string;
  phoneNumber?: string;
  mobileIsdCode?: string;
  mobileNumber?: string;
  address1?: string;
  zip?: string;
  city?: string;
  countryCode?: string;
  state?: string;
  /** A back-office locale. */
  language?: string;
  jurisdiction?: string;
  /** Milliseconds since the epoch. */
  createdTime?: number | string;
  industry?: string;
  occupation?: string;
  affiliateId?: string;
  profileAcknowledgementRecommended?: boolean;
}

/** Whole cents of the player's currency. */
export interface UserBalance {
  realCashBalance: number;
  crpBalance: number;
  wrpBalance: number;
  drpBalance: number;
  rrpBalance?: number;
  balanceAvailableForGame?: number;
  ecrCurrency: string;
}

export interface CountryState {
  stateCode: string;
  stateName: string;
}
