import { CREDIT_CHECK_TAGS } from '#/constants/bonuses';
import { formatBirthDate } from './birth-date';

/** What the identity page hands over once the player is done there; more members may come and are passed on. */
export interface IdentityPageData {
  areaCountryCode?: string;
  bYear: string | number;
  bMonth: string | number;
  bDay: string | number;
  email: string;
  /** The calling code, with its plus sign. */
  areaCode: string;
  phone: string;
  gender?: string;
  job?: Job;
  marketingConsent?: boolean;
  termsNcondition?: boolean;
  stateName?: string;
  creditCheck?: CreditCheck;
  country?: string;
  confirmPassword?: string;
  state?: string;
  currency?: string;
  citizenship?: string;
  [member: string]: unknown;
}

interface Job {
  industryLabel?: string;
  occupationLabel?: string;
  companyName?: string;
  companyAddress?: { postalCode?: string; city?: string; streetName?: string; houseNumber?: string };
  phoneCountry?: string;
  phoneWithoutPrefix?: string;
  phonePrefix?: string;
}

interface CreditCheck {
  attempts?: number;
  code?: string;
  result?: string;
  return_CAAccountNumber?: string;
  return_CACRN?: string;
}

export interface PepConsent {
  organisation?: { consent?: boolean };
}

const withoutPlus = (callingCode: string) => callingCode.replace('+', '');

/** The platform layer's registration data. Fails where the page's record lacks what an account needs. */
export function mapRegilyToOstrixFormData(data: IdentityPageData, consent?: PepConsent) {
  const {
    areaCountryCode,
    bYear,
    bMonth,
    bDay,
    email,
    areaCode,
    phone,
    gender,
    job,
    country,
    marketingConsent,
    confirmPassword,
    termsNcondition,
    state,
    currency,
    stateName,
    citizenship,
    creditCheck,
    ...others
  } = data;
  const callingCode = withoutPlus(areaCode);
  return {
    ...others,
    countryCode: areaCountryCode,
    dob: formatBirthDate(Number(bYear), Number(bMonth), Number(bDay)),
    emailID: email.trim(),
    mobileIsdCode: callingCode,
    mobileNumber: phone,
    phoneIsdCode: callingCode,
    phoneNumber: phone,
    sex: gender,
    state: stateName,
    industry: job?.industryLabel || '',
    occupation: job?.occupationLabel || '',
    emailAndMobileSubscribed: marketingConsent,
    isPEP: consent?.organisation?.consent !== true,
    policies: [{ policyType: 'TERMS_AND_CONDITIONS', policyAccepted: termsNcondition }],
  };
}

/** What the market's rules ask for beside the account's own data. */
export function prepareRegilyAttributes({ creditCheck, job }: IdentityPageData) {
  const { postalCode, city, streetName, houseNumber } = job?.companyAddress ?? {};
  return {
    creditCheck: {
      count: creditCheck?.attempts || 1,
      code: creditCheck?.code || CREDIT_CHECK_TAGS.N,
      result: creditCheck?.result || 'unknown',
      dateOfVerification: new Date().toISOString(),
      return_CAAccountNumber: creditCheck?.return_CAAccountNumber || 'failure',
      return_CACRN: creditCheck?.return_CACRN || 'failure',
    },
    employerDetails: {
      zip: postalCode,
      city,
      address: [streetName, houseNumber].filter(Boolean).join(' '),
      companyName: job?.companyName,
      countryCode: job?.phoneCountry,
      phone: job?.phoneWithoutPrefix,
      phoneCode: job?.phonePrefix && withoutPlus(job.phonePrefix),
    },
  };
}
