import type { AffiliateData } from '#/api/platform-layer/affiliate-tag';
import { BuildEnv } from '#/core/config/build-env';
import { selectStaticIpAddress } from '#/core/remote-config/selectors';
import { selectAvailableCurrencies } from '#/core/static-config/selectors';
import { getState } from '#/core/store/store';
import { translate } from '#/core/translation/i18n';
import type { PickerOption } from '#/ui/inputs/SelectBox';
import { getRegistrationLang } from './languages';
import { checkIsTestUser } from './test-user';

/** What the two steps of the legacy form hold together. */
export interface LegacyFormData {
  email: string;
  password: string;
  /** Where the player lives, as the country list writes it. */
  country: string;
  province?: string;
  countryISOCode: string;
  /** The calling code alone. */
  areaCountryCode: string;
  emailAndMobileSubscribed?: 'true' | 'false';
  firstName: string;
  lastName: string;
  gender: 'F' | 'M';
  /** As the back ends write a day. */
  dob: string;
  phone: string;
  address: string;
  city: string;
  zip: string;
}

interface Job {
  industryLabel?: string;
  occupationLabel?: string;
}

/** The list of countries writes their codes in capitals, the file of currencies does not. */
const findCurrency = (country: string) =>
  Object.entries(selectAvailableCurrencies(getState()) ?? {}).find(
    ([iso]) => iso.toLowerCase() === country.toLowerCase(),
  )?.[1].currency;

/** The checks read a text without the blanks around it; a password is taken as it is. */
const trimTexts = (form: LegacyFormData): LegacyFormData => ({
  ...(Object.fromEntries(
    Object.entries(form).map(([name, value]) => [name, typeof value === 'string' ? value.trim() : value]),
  ) as unknown as LegacyFormData),
  password: form.password,
});

/** The record that the back office registers. */
export function prepareRegistrationFormData(
  typed: LegacyFormData,
  affiliate?: Partial<AffiliateData>,
  job?: Job,
) {
  const state = getState();
  const form = trimTexts(typed);
  const { email, country, province, areaCountryCode } = form;
  const phone = Number(form.phone);
  return {
    ...BuildEnv.psBoApiConfig,
    productID: 'CASINO',
    emailID: email,
    screenName: email,
    password: form.password,
    channel: 'native',
    subChannel: 'Android',
    ecrCurrency: findCurrency(country) ?? '',
    language: getRegistrationLang(country, province),
    countryCode: form.countryISOCode,
    areaCountryCode,
    emailAndMobileSubscribed: form.emailAndMobileSubscribed === 'true',
    ip: selectStaticIpAddress(state),
    firstName: form.firstName,
    lastName: form.lastName,
    sex: form.gender,
    dob: form.dob,
    phoneIsdCode: areaCountryCode,
    phoneNumber: phone,
    mobileIsdCode: areaCountryCode,
    mobileNumber: phone,
    address1: form.address,
    city: form.city,
    province,
    state: province || country,
    zip: form.zip,
    bannerId: affiliate?.bannerId || '{}',
    industry: job?.industryLabel || '',
    occupation: job?.occupationLabel || '',
    affiliateId: affiliate?.affiliateId,
    trackerId: affiliate?.trackerId,
    isTestUser: checkIsTestUser(email),
  };
}

export const getGenderList = (): PickerOption[] => [
  { label: translate('labels.female'), value: 'F' },
  { label: translate('labels.male'), value: 'M' },
];
