import { useState } from 'react';
import { fieldsValidators } from '#/core/forms/fields-validators';
import { useForm } from '#/core/forms/use-form';
import { selectUserProfile } from '#/core/player/selectors';
import { getState } from '#/core/store/store';
import { formatCountryCallingCode } from '#/core/utils/strings';

/**
 * How the operator reaches the player: the bank does not tell. The profile is read once, so that a country that the
 * player has picked stays when the profile is fetched again.
 */
export function useMissingInfoInput() {
  const [{ countryCode = '', callingCode }] = useState(() => {
    const { countryCode, mobileIsdCode, phoneIsdCode } = selectUserProfile(getState()) ?? {};
    const root = String(mobileIsdCode || phoneIsdCode || '');
    return { countryCode, callingCode: formatCountryCallingCode({ cca2: countryCode, idd: { root } }) };
  });
  const form = useForm({
    email: fieldsValidators.email,
    areaCountryCode: { ...fieldsValidators.areaCountryCode, default: callingCode },
    phone: fieldsValidators.phone,
  });
  return { ...form, countryCode };
}
