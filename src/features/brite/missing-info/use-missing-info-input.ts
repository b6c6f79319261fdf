import { useState } from 'react';
import { fieldsValidators } from '#/core/forms/fields-validators';
import { useForm } from '#/core/forms/use-form';
import { getOwnCallingCode } from '#/core/player/own-contacts';
import { selectUserProfile } from '#/core/player/selectors';
import { getState } from '#/core/store/store';

/**
 * How the operator reaches the player: the bank does not tell. The profile is read once, so that a country that the
 * player has picked stays when the profile is fetched again.
 */
export function useMissingInfoInput() {
  const [profile] = useState(() => selectUserProfile(getState()));
  const form = useForm({
    email: fieldsValidators.email,
    areaCountryCode: { ...fieldsValidators.areaCountryCode, default: getOwnCallingCode(profile) },
    phone: fieldsValidators.phone,
  });
  return { ...form, countryCode: profile?.countryCode };
}
