import type { ProfileChanges } from '#/api/back-office/profile';
import { rememberLogin } from '#/api/pipeline/login';
import { addUserTags } from '#/api/player/add-user-tags';
import { changeProfile } from '#/api/player/change-profile';
import { updatePlayerDetailsAcknowledgement } from '#/api/player/details-acknowledgement';
import { getPepConsequences } from '#/api/player/political-exposure';
import { selectUserProfile } from '#/core/player/selectors';
import type { UserProfile } from '#/core/requests/records';
import { service } from '#/core/services';
import { getState } from '#/core/store/store';
import { extractCountryCode } from '#/core/utils/strings';
import { getRegistrationLang } from '#/features/registration/entry';
import { type Details, prepareFormData } from './details-form';

/** Canada's only province whose players stay logged in. */
const ONTARIO = 'ON';

/**
 * Writes what the player has confirmed, and only then that they have: otherwise nobody would ask again for what was
 * lost. Tells whether all of it is written.
 */
export async function confirmDetails(details: Details, isPep: boolean): Promise<boolean> {
  const isSameLogin = rememberLogin();
  // The update has the profile fetched anew.
  const profile = selectUserProfile(getState());
  const pep = getPepConsequences(isPep);

  if (!(await addUserTags(pep.tags)) || !isSameLogin()) return false;
  const isKept = (held: UserProfile | undefined) => !isPep && isSame(details, prepareFormData(held));
  if (!isKept(profile)) {
    const changes = { ...toChanges(details, profile), ...pep.changes };
    if (!(await changeProfile(changes, isKept)) || !isSameLogin()) return false;
  }
  const isAcknowledged = await updatePlayerDetailsAcknowledgement(profile?.ecrExternalID);

  const hasLeftOntario = details.countryISOCode === 'CA' && details.province !== ONTARIO;
  if ((pep.endsLogin || hasLeftOntario) && isSameLogin()) await service('user')?.logout();
  return isAcknowledged;
}

function toChanges(details: Details, profile: UserProfile | undefined): ProfileChanges {
  const { address, province, phone, countryISOCode } = details;
  const callingCode = extractCountryCode(details.areaCountryCode);
  return {
    ...details,
    address1: address,
    state: province,
    phoneNumber: phone,
    mobileNumber: phone,
    phoneIsdCode: callingCode,
    mobileIsdCode: callingCode,
    ...(province !== (profile?.state ?? '') && { language: getRegistrationLang(countryISOCode, province) }),
  };
}

/** The phone field names a country beside the calling code; the profile does not. */
function isSame(details: Details, held: Details): boolean {
  const plain = (one: Details) => ({ ...one, areaCountryCode: extractCountryCode(one.areaCountryCode) });
  const [now, before] = [plain(details), plain(held)];
  return (Object.keys(now) as (keyof Details)[]).every((name) => now[name] === before[name]);
}
