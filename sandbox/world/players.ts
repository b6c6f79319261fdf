import { type Account, openAccount } from '../back-office/account';
import { newBonus } from '../back-office/bonuses';
import { VERIFICATION_CODE } from '../back-office/verification';
import { type Membership, ONE_TIME_CODE, openMembership } from '../platform-layer/membership';
import { activeBonuses, pastBonusesOfAMonth, playForAYear } from './busy-year';

/** A player as the operator's back ends keep them. Amounts are in cents. */
export interface Player extends Account, Membership {
  id: string;
  email: string;
  password: string;
  /** Shown at start beside the name: what this player is good for trying. */
  note?: string;
  firstName: string;
  lastName: string;
  countryCode: string;
  state?: string;
  language: string;
  jurisdiction: string;
  currency: string;
  createdAt: number;
  cash: number;
  bonus: number;
  dob?: string;
  address1?: string;
  zip?: string;
  city?: string;
  phoneIsdCode?: string;
  phoneNumber?: string;
  mobileIsdCode?: string;
  mobileNumber?: string;
  industry?: string;
  occupation?: string;
  /** Its number, once the player has shown it. */
  identityDocument?: string;
  affiliateId?: string;
  /** The player should confirm the details above. */
  isAcknowledgementDue?: boolean;
}

const base = {
  password: 'Sandbox1!',
  countryCode: 'IE',
  language: 'en_EN',
  jurisdiction: 'curacao',
  currency: 'EUR',
  createdAt: Date.parse('2026-01-15T10:00:00Z'),
  cash: 25_000,
  bonus: 0,
  dob: '1990-05-17',
  address1: '1 Quay Street',
  zip: 'D02 X285',
  city: 'Dublin',
};

/** For an authenticator app; harmless, as the passwords here are. */
const AUTHENTICATOR_KEY = 'ZEVLORASANDBOXKEYZEVLORASANDBOXK';

const hoursAgo = (hours: number) => Date.now() - hours * 60 * 60 * 1000;

export function seedPlayers(): Player[] {
  return [
    {
      ...base,
      ...openAccount(),
      ...openMembership(),
      id: '100001',
      email: 'mia@example.com',
      firstName: 'Mia',
      lastName: 'Lind',
      mobileIsdCode: '353',
      mobileNumber: '851234567',
      phoneIsdCode: '353',
      phoneNumber: '851234567',
      note: 'plain login',
    },
    {
      ...base,
      ...openAccount(),
      ...openMembership(),
      id: '100002',
      email: 'noah@example.com',
      firstName: 'Noah',
      lastName: 'Berg',
      note: 'a bonus half wagered, a withdrawal waiting, some history',
      bonus: 2_000,
      bonuses: [newBonus(400_001, 2_000, 30_000)],
      movements: [
        { id: '300001', type: 'REAL_CASH_DEPOSIT', amount: 30_000, time: hoursAgo(50), status: 'SUCCESS' },
        { id: '300002', type: 'REAL_CASH_WITHDRAW', amount: 5_000, time: hoursAgo(3), status: 'PENDING' },
      ],
      bets: [
        { game: 'Book One', vendor: 'sandbox', stake: 200, win: 0, time: hoursAgo(5) },
        { game: 'Book One', vendor: 'sandbox', stake: 200, win: 700, time: hoursAgo(4) },
      ],
    },
    {
      ...base,
      ...openAccount(),
      ...openMembership(),
      id: '100003',
      email: 'eva@example.com',
      firstName: 'Eva',
      lastName: 'Saar',
      note: 'limits, one of them about to change; documents asked for',
      limits: [
        { type: 'DEPOSIT', days: 1, value: 100 },
        { type: 'LOSSLIMIT', days: 7, value: 200, pending: { value: 400, startsAt: hoursAgo(-48) } },
      ],
      documents: {
        ...openAccount().documents,
        identity: { verificationStatus: 'vrfn_requested' },
        address: { verificationStatus: 'vrfn_failed', comment: 'The document is expired' },
      },
    },
    {
      ...base,
      ...openAccount(),
      ...openMembership(),
      ...playForAYear(),
      id: '100004',
      email: 'vera@example.com',
      firstName: 'Vera',
      lastName: 'Sund',
      phoneIsdCode: '353',
      phoneNumber: '859876543',
      note: 'a year of play with 10,000 records; bonuses of every kind',
      bonus: 1_550,
      bonuses: activeBonuses(),
      pastBonuses: pastBonusesOfAMonth(),
    },
    {
      ...base,
      ...openAccount(),
      ...openMembership(),
      id: '100011',
      email: 'otto@example.com',
      firstName: 'Otto',
      lastName: 'Palm',
      note: `second factor: a message with the code ${ONE_TIME_CODE}`,
      secondFactor: { type: 'OTP', secret: '' },
    },
    {
      ...base,
      ...openAccount(),
      ...openMembership(),
      id: '100012',
      email: 'ada@example.com',
      firstName: 'Ada',
      lastName: 'Hall',
      note: `second factor: authenticator app with the key ${AUTHENTICATOR_KEY}`,
      secondFactor: { type: 'APP', secret: AUTHENTICATOR_KEY },
    },
    {
      ...base,
      ...openAccount(),
      ...openMembership(),
      id: '100013',
      email: 'lars@example.com',
      firstName: 'Lars',
      lastName: 'Moe',
      note: 'account locked',
      closedFor: { errorCode: 11003 },
    },
    {
      ...base,
      ...openAccount(),
      ...openMembership(),
      id: '100014',
      email: 'sofia@example.com',
      firstName: 'Sofia',
      lastName: 'Reed',
      note: 'self-excluded in the national register',
      closedFor: {
        errorCode: 'CLOSED_FOR_NATIONAL_SE_REGISTER',
        categoryChangeReason: 'CLOSED_FOR_NATIONAL_SE_REGISTER',
      },
    },
    {
      ...base,
      ...openAccount(),
      ...openMembership(),
      id: '100015',
      email: 'tim@example.com',
      firstName: 'Tim',
      lastName: 'Falk',
      note: 'has not accepted the terms yet',
      acknowledgedTerms: [],
    },
    {
      ...base,
      ...openAccount(),
      ...openMembership(),
      id: '100016',
      email: 'olivia@example.com',
      firstName: 'Olivia',
      lastName: 'Grant',
      note: 'Canada, Ontario: confirms to be fit to play, then has the steps of the regulator before her',
      countryCode: 'CA',
      state: 'ON',
      language: 'en_CA',
      jurisdiction: 'ontario',
      currency: 'CAD',
      address1: '1 Queen Street West',
      zip: 'M5H 2M9',
      city: 'Toronto',
    },
    {
      ...base,
      ...openAccount(),
      ...openMembership(),
      id: '100021',
      email: 'ida@example.com',
      firstName: 'Ida',
      lastName: 'Moss',
      note: 'cashier closed until her details are reviewed',
      tags: ['CASHIER_CLOSED'],
    },
    {
      ...base,
      ...openAccount(),
      ...openMembership(),
      id: '100022',
      email: 'kiri@example.com',
      firstName: 'Kiri',
      lastName: 'Webb',
      note: `New Zealand: proves an e-mail address or a phone number with the code ${VERIFICATION_CODE}`,
      countryCode: 'NZ',
      language: 'en_NZ',
      currency: 'NZD',
      createdAt: Date.parse('2026-03-01T10:00:00Z'),
      address1: '1 Customs Street',
      zip: '1010',
      city: 'Auckland',
      phoneIsdCode: '64',
      phoneNumber: '211234567',
      mobileIsdCode: '64',
      mobileNumber: '211234567',
    },
    {
      ...base,
      ...openAccount(),
      ...openMembership(),
      id: '100031',
      email: 'aino@example.com',
      firstName: 'Aino',
      lastName: 'Salo',
      note: 'Finland: turns the app Finnish, pays by bank',
      countryCode: 'FI',
      language: 'fi_FI',
      jurisdiction: 'finland',
      address1: 'Esplanadi 1',
      zip: '00130',
      city: 'Helsinki',
    },
    {
      ...base,
      ...openAccount(),
      ...openMembership(),
      id: '100032',
      email: 'chloe@example.com',
      firstName: 'Chloé',
      lastName: 'Roy',
      note: 'Canada, Quebec: turns the app French',
      countryCode: 'CA',
      state: 'QC',
      language: 'fr_CA',
      jurisdiction: 'kahnawake',
      currency: 'CAD',
      address1: '1 rue Saint-Paul',
      zip: 'H2Y 1G8',
      city: 'Montréal',
    },
  ];
}

/** Somebody who has just registered. */
export const newPlayer = (id: string, form: Partial<Player>): Player => ({
  id,
  email: '',
  password: '',
  firstName: '',
  lastName: '',
  countryCode: 'IE',
  language: 'en_EN',
  jurisdiction: 'curacao',
  currency: 'EUR',
  createdAt: Date.now(),
  cash: 0,
  bonus: 0,
  ...openAccount(),
  ...openMembership(),
  ...form,
});
