import type { Legislation } from '#/constants/legislations';
import {
  country,
  currency,
  flag,
  language,
  list,
  number,
  record,
  type Served,
  text,
  withDefaults,
  word,
} from '#/core/served/shapes';

/** Who the player is to the front end; no fields for a player who is not logged in. */
export interface UserLocalisationPayload {
  country?: string;
  /** "MISSING" when the profile names a country without a state. */
  countryRegion?: string;
  language?: string;
  jurisdiction?: string;
}

export const userLocalisation = record({ market: language, license: word<Legislation | ''>() });
export type UserLocalisation = Served<typeof userLocalisation>;

/** The player's record at the back office, which sends some calling codes and phone numbers as numbers. */
export const userProfile = record({
  status: text,
  errorCode: text,
  ecrExternalID: text,
  emailId: text,
  firstName: text,
  lastName: text,
  dob: text,
  phoneIsdCode: text,
  phoneNumber: text,
  mobileIsdCode: text,
  mobileNumber: text,
  address1: text,
  zip: text,
  city: text,
  countryCode: country,
  state: text,
  /** A back-office locale. */
  language: text,
  jurisdiction: text,
  /** Milliseconds since the epoch. */
  createdTime: number,
  industry: text,
  occupation: text,
  affiliateId: text,
  profileAcknowledgementRecommended: flag,
});
export type UserProfile = Served<typeof userProfile>;

/** Whole cents of the player's currency. */
export const userBalance = withDefaults(
  record({
    realCashBalance: number,
    crpBalance: number,
    wrpBalance: number,
    drpBalance: number,
    rrpBalance: number,
    balanceAvailableForGame: number,
    ecrCurrency: currency,
  }),
  { crpBalance: 0, wrpBalance: 0, drpBalance: 0 },
);
export type UserBalance = Served<typeof userBalance>;

const countryState = record({ stateCode: text, stateName: text }, ['stateCode', 'stateName']);
export type CountryState = Served<typeof countryState>;
export const countryStates = record({ stateDetails: list(countryState) });
