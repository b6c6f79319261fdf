import { type ProfileChanges, profileApi } from '#/api/back-office/profile';
import { rememberLogin } from '#/api/pipeline/login';
import { addUserTags } from '#/api/player/add-user-tags';
import { PS_RESPONSE_STATUS, USER_TAGS } from '#/constants/bonuses';
import { selectFeatureFlags } from '#/core/app-slice/selectors';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { selectUserProfile } from '#/core/player/selectors';
import type { UserProfile } from '#/core/requests/records';
import { service } from '#/core/services';
import { getState, getStore } from '#/core/store/store';
import { extractCountryCode } from '#/core/utils/strings';
import { getRegistrationLang } from '#/features/registration/entry';
import { type Details, prepareFormData } from './details-form';

const { updateUserProfile, updatePlayerDetailsAcknowledgement } = profileApi.endpoints;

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
  const isFullMatch = Boolean(selectFeatureFlags(getState())?.temp_pep_full_match);

  if (isPep && !(await addUserTags([isFullMatch ? USER_TAGS.PEP_FULL_MATCH : USER_TAGS.PEP_REVIEW]))) {
    return false;
  }
  if (!isSameLogin() || !(await updateProfile(profile, details, isPep, isFullMatch))) return false;
  if (!isSameLogin()) return false;
  const isAcknowledged = await acknowledge(profile?.ecrExternalID);

  const hasLeftOntario = details.countryISOCode === 'CA' && details.province !== ONTARIO;
  if (((isFullMatch && isPep) || hasLeftOntario) && isSameLogin()) await service('user')?.logout();
  return isAcknowledged;
}

async function updateProfile(
  profile: UserProfile | undefined,
  details: Details,
  isPep: boolean,
  isFullMatch: boolean,
): Promise<boolean> {
  if (!isPep && isSame(details, prepareFormData(profile))) return true;

  const { address, province, phone, countryISOCode } = details;
  const callingCode = extractCountryCode(details.areaCountryCode);
  const changes: ProfileChanges = {
    ...details,
    address1: address,
    state: province,
    phoneNumber: phone,
    mobileNumber: phone,
    phoneIsdCode: callingCode,
    mobileIsdCode: callingCode,
    ...(isFullMatch && { pepAndSanctionDetails: { flag: isPep, category: 'PEP', program: null } }),
    ...(province !== (profile?.state ?? '') && { language: getRegistrationLang(countryISOCode, province) }),
  };
  const { error } = await getStore().dispatch(updateUserProfile.initiate(changes, { track: false }));
  if (error) fail('updateProfile error', error);
  return !error;
}

async function acknowledge(ecrExternalID: string | undefined): Promise<boolean> {
  if (!ecrExternalID) return fail('ecrExternalId missing');
  const { data, error } = await getStore().dispatch(
    updatePlayerDetailsAcknowledgement.initiate({ ecrExternalID }, { track: false }),
  );
  if (error) return fail('updateTimestamp error', error);
  return data?.status === PS_RESPONSE_STATUS.SUCCESS;
}

/** The phone field names a country beside the calling code; the profile does not. */
function isSame(details: Details, held: Details): boolean {
  const plain = (one: Details) => ({ ...one, areaCountryCode: extractCountryCode(one.areaCountryCode) });
  const [now, before] = [plain(details), plain(held)];
  return (Object.keys(now) as (keyof Details)[]).every((name) => now[name] === before[name]);
}

function fail(message: string, cause?: unknown): false {
  getLogger().error(new AppError(`[ConfirmDetails] ${message}`, 'ConfirmDetailsScreen', cause));
  return false;
}
